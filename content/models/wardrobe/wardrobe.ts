/** Everything that the doll is made of, as the tables and the settings file list it. */
import { slotOf } from '../face/layers';
import { bySlot, lines, surfaces } from '../file/surfaces';
import { dreamBalloons } from './balloons';
import { garmentParts, ornamentParts } from './garments';
import { makeupParts } from './makeup';
import { bareParts } from './nothing';
import { setParts } from './sets';
import { skincareParts } from './skincare';
import { staves } from './staves';
import { idOf, type ModelView, type Swing, type View, type Wear } from './wear';

export const wardrobe: readonly Wear[] = [
  ...bareParts,
  ...makeupParts,
  ...setParts,
  ...staves,
  ...dreamBalloons,
  ...garmentParts,
  ...ornamentParts,
];

/** The ids of all parts of a set, including its makeup. */
export const partsOfSet = (number: number) =>
  wardrobe.filter(({ id, type }) => id === idOf(type, number)).map(({ id }) => id);

const body: ModelView = { id: 'body', file: 'res/model/doll/body.lh', surfaces: [surfaces.skin, lines.skin] };
const face: ModelView = { id: 'face', file: 'res/model/doll/face.lh', surfaces: [] };

/** All views by their ids. Some are shared by several parts. */
export const views: ReadonlyMap<string, View> = new Map(
  [body, face, ...[...wardrobe, ...skincareParts].flatMap((wear) => wear.views)].map((view) => [view.id, view]),
);
const models = [...views.values()].filter((view) => 'file' in view);

/** Models of parts have one mesh, of this name. */
const PART = 'part';
export const materialInfos = {
  ...Object.fromEntries(models.map(({ id, surfaces: infos }) => [id, { [PART]: bySlot(infos) }])),
  body: { ty_shenti: bySlot(body.surfaces) },
  face: { ty_lian00: { [slotOf('pattern')]: surfaces.facePattern, [slotOf('skin')]: surfaces.face } },
};

const boneInfo = ({ route, reach, spheres = [0, 0, 0] }: Swing) => ({
  route,
  cr: 0.05,
  df: 0.3,
  dl: reach,
  ...Object.fromEntries([...spheres, ...spheres].map((size, i) => [`c${i + 1}s`, size])),
  gravity: 0.004,
});
export const dynamicBoneInfos = Object.fromEntries(
  models.flatMap(({ id, swing }) => (swing ? [[id, [boneInfo(swing)]]] : [])),
);
