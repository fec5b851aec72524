/** The partners who visit for a manicure: what each wishes for, and how the doll wears it afterwards. */
import { MPartType } from '../../src/tables/manicure';
import type { Picture } from '../art/picture';
import { box, clipped, group, moved, times } from '../art/svg';
import { drawCentred, partOf } from './parts';

interface Visitor {
  /** The partner's index in `partners.ts`. */
  readonly partner: number;
  /** A varnish, something for all nails, and something for the hand, in the order in which they are put on. */
  readonly wishes: readonly [varnish: number, nails: number, hand: number];
}
const visitors: readonly Visitor[] = [
  { partner: 2, wishes: [2012, 3103, 5001] },
  { partner: 7, wishes: [2010, 4008, 6002] },
  { partner: 4, wishes: [2030, 4011, 5005] },
  { partner: 6, wishes: [2014, 3107, 6001] },
  { partner: 9, wishes: [2013, 4003, 6003] },
  { partner: 0, wishes: [2003, 3001, 5004] },
];

const CELL = 64;
const FINGERS = 5;

/** Five nails side by side, each with its tip at the bottom. */
function nailStrip([varnish, onNails]: Visitor['wishes']): string {
  const decoration = partOf(onNails);
  const isJewel = decoration.type === MPartType.NAIL_DECORATION;
  const nail = drawCentred(partOf(varnish).picture) + moved(0, isJewel ? -10 : 0, drawCentred(decoration.picture));
  return times(FINGERS, (finger) =>
    clipped(
      box(finger * CELL, 0, CELL, 2 * CELL, 0),
      group({ transform: `translate(${(finger + 0.5) * CELL} 62) scale(1.25 1.62)` }, nail),
      box(finger * CELL + 12, 14, 9, 58, 4, { fill: '#fff', opacity: 0.7 }),
    ),
  );
}

export const looks = visitors.map((visitor, index) => {
  const texture: Picture = {
    path: `res/texture/manicure/${index + 1}.png`,
    width: FINGERS * CELL,
    height: 2 * CELL,
    in3D: true,
    draw: () => nailStrip(visitor.wishes),
  };
  return { ...visitor, id: index + 1, texture };
});

/** The doll's nails: four fingers and the thumb of each hand. All show the same picture. */
export const nailModels = ['zhijia_l', 'zhijia_r', 'damuzhi_l', 'damuzhi_r'] as const;
