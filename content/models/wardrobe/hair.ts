/** Hairstyles, each in some colours. */
import { hair as hairSurface, line } from '../file/surfaces';
import { type DyeName, dyes } from './dyes';
import { hairRoute, tailRoute } from './swing';
import { type ModelView, onFace, type PictureView, type Swing, type View } from './wear';

/**
 * Each style refers to one of these two swings or to none. They differ both in the route that is
 * followed and in the reach.
 */
const hanging: Swing = { route: hairRoute, reach: 0.03 };
const tied: Swing = { route: tailRoute, reach: 0.035 };

interface HairstyleInfo {
  readonly noun: string;
  readonly swing?: Swing;
}
export const hairstyles = {
  long: { noun: '长卷发', swing: hanging },
  straight: { noun: '公主切', swing: hanging },
  curls: { noun: '宫廷卷发', swing: hanging },
  tails: { noun: '双马尾', swing: tied },
  braids: { noun: '麻花辫', swing: tied },
  buns: { noun: '丸子头', swing: tied },
  ponytail: { noun: '高马尾', swing: tied },
  bob: { noun: '波波头' },
  tucked: { noun: '盘发' },
  short: { noun: '俏皮短发' },
} satisfies Record<string, HairstyleInfo>;
export type Hairstyle = keyof typeof hairstyles;

export const hairFile = (style: Hairstyle) => `res/model/hair/${style}.lh`;
export const dyePicture = (dye: DyeName) => `res/texture/hair/${dye}.webp`;
export const hairShadow = (style: Hairstyle) => `res/texture/hair/${style}_shadow.webp`;
/** The files themselves are blonde. */
export const FILE_DYE: DyeName = 'blonde';

export function hairViews(style: Hairstyle, dye: DyeName): View[] {
  // The annotation widens the entry to HairstyleInfo. `satisfies` keeps the exact type of each
  // entry, and bob, tucked and short have no swing to destructure; for them swing is undefined.
  const { swing }: HairstyleInfo = hairstyles[style];
  const model: ModelView = {
    id: `hair_${style}_${dye}`,
    file: hairFile(style),
    surfaces: [hairSurface(dyes[dye].shadow), line(dyes[dye].edge)],
    swing,
  };
  // Both slots get the same dye picture, and each view names the model it lies on by id: long in
  // pink gives hair_long_pink_0 and hair_long_pink_1.
  const pictures = [0, 1].map(
    (slot): PictureView => ({ id: `${model.id}_${slot}`, picture: dyePicture(dye), on: model.id, slot }),
  );
  const shadow = onFace('hairShadow', `hair_${style}_shadow`, hairShadow(style));
  // Blonde needs no pictures over the file, so it yields two views and any other dye four. The
  // shadow's id leaves out the dye, so all dyes of a style share one shadow.
  return [model, ...(dye === FILE_DYE ? [] : pictures), shadow];
}
