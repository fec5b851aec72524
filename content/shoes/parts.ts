/** The parts of each princess: their pictures, their ids, and where they are on the figure. */
import type { Picture } from '../art/picture';
import { moved } from '../art/svg';
import { foot, hem, nails, type Skin } from './foot';
import { ornament } from './ornaments';
import { accentOf, colorOf, emblemOf, type Princess, princesses } from './princesses';
import { sole } from './soles';
import { farSide, nearSide } from './vamps';

/** The middle of the shoe on the figure. */
const SHOE = { x: -100, y: 650 };
/** Where the ornament sits on the shoe. */
export const FRONT = { x: -66, y: 56 };

/** The drawing order of a vamp's far side: behind the foot, in front of the sole. */
const BEHIND_FOOT = 15;

interface View {
  readonly picture: Picture;
  readonly pos: { readonly x: number; readonly y: number };
  readonly zOrder?: number;
}
interface ShoePart {
  readonly id: string;
  readonly views: readonly View[];
}

interface Frame {
  readonly left: number;
  readonly top: number;
  readonly width: number;
  readonly height: number;
}
const FRAMES = {
  shoe: { left: -224, top: -114, width: 432, height: 276 },
  foot: { left: -212, top: -350, width: 404, height: 494 },
  nails: { left: -208, top: 76, width: 120, height: 64 },
  hem: { left: -198, top: -472, width: 556, height: 340 },
  ornament: { left: FRONT.x - 104, top: FRONT.y - 72, width: 208, height: 164 },
} satisfies Record<string, Frame>;

/** A drawing around the middle of the shoe, cut to its frame. */
function view(name: string, { left, top, width, height }: Frame, draw: () => string, zOrder?: number): View {
  return {
    picture: { path: `res/ui/shoe_parts/${name}.png`, width, height, draw: () => moved(-left, -top, draw()) },
    pos: { x: SHOE.x + left + width / 2, y: SHOE.y + top + height / 2 },
    zOrder,
  };
}

/** The bare foot is the first one; the others are put on over it. */
const SKINS: readonly Skin[] = ['fair', 'rosy', 'golden', 'brown'];
const footId = (skin: Skin) => `${100001 + SKINS.indexOf(skin)}`;
const feet = SKINS.map(
  (skin): ShoePart => ({
    id: footId(skin),
    views: [view(`foot_${skin}`, FRAMES.foot, () => foot(skin))],
  }),
);

const KINDS = { sole: 1011, vamp: 1012, ornament: 1013, nails: 1014, hem: 1015 };
const idOf = (kind: keyof typeof KINDS, index: number) => `${KINDS[kind]}${String(index + 1).padStart(2, '0')}`;

function partsOf(princess: Princess, index: number): ShoePart[] {
  const { heel, cut, setting } = princess;
  const color = colorOf(princess);
  const accent = accentOf(princess);
  const emblem = emblemOf(princess);
  const number = index + 1;
  const part = (kind: keyof typeof KINDS, ...views: View[]): ShoePart => ({ id: idOf(kind, index), views });
  return [
    part(
      'sole',
      view(`sole_${number}`, FRAMES.shoe, () => sole(heel, color, accent)),
    ),
    part(
      'vamp',
      view(`vamp_far_${number}`, FRAMES.shoe, () => farSide(cut, color), BEHIND_FOOT),
      view(`vamp_${number}`, FRAMES.shoe, () => nearSide(cut, color, accent, emblem)),
    ),
    part(
      'ornament',
      view(`ornament_${number}`, FRAMES.ornament, () => moved(FRONT.x, FRONT.y, ornament(setting, accent, emblem))),
    ),
    part(
      'nails',
      view(`nails_${number}`, FRAMES.nails, () => nails(color, emblem)),
    ),
    part(
      'hem',
      view(`hem_${number}`, FRAMES.hem, () => hem(color, accent, emblem)),
    ),
  ];
}

export const shoeParts: readonly ShoePart[] = [...feet, ...princesses.flatMap(partsOf)];

/** The ids of what a princess wears. `index` is her place in the list. */
export const wornBy = ({ looks: { skin = 'fair' } }: Princess, index: number) => ({
  soleParts: [idOf('sole', index)],
  vampParts: [idOf('vamp', index)],
  decorationParts: [idOf('ornament', index)],
  nailParts: [...(skin === 'fair' ? [] : [footId(skin)]), idOf('nails', index)],
  skirtParts: [idOf('hem', index)],
});
