/** Finds the slot for a thing that is dropped on the hand. */
import type { ManicurePartTypeId } from '../../../../contracts/rows';
import { Mathf } from '../../../../core/tools/Mathf';
import type { Sprite, XY } from '../../../../platform';
import { MPartType } from '../../../../tables/manicure';
import { middleOf } from '../../../../ui/helper/places';
import { ringLayoutOf, slotsOf } from '../layouts';

/** The slot and its distance. Slot 0 or null means none. */
export type Nearest = readonly [slot: number | null, distance: number | null];

const NAIL_TYPES: readonly ManicurePartTypeId[] = [
  MPartType.SHAPE,
  MPartType.VARNISH,
  MPartType.DECAL_BOTTOM,
  MPartType.DECAL_FRONT,
  MPartType.NAIL_DECORATION,
];
/** Where single things can be dropped, in the hand's coordinates. */
const FIELDS: Readonly<
  Record<number, { readonly left: number; readonly right: number; readonly top: number; readonly bottom: number }>
> = {
  [MPartType.HAND_DECORATION]: { left: -180, right: 180, top: -460, bottom: 0 },
  [MPartType.WRIST_DECORATION]: { left: -180, right: 180, top: -460, bottom: 0 },
  [MPartType.PET_DECORATION]: { left: 200, right: 400, top: -400, bottom: -200 },
};
/** A ring that is this close to a nail goes to that finger. */
const NAIL_REACH = 100;

/** The first of the slots with the lowest score. */
function lowest(slots: readonly number[], scoreOf: (slot: number) => number): number {
  const [best = 0] = slots.toSorted((one, other) => scoreOf(one) - scoreOf(other));
  return best;
}

/** `point` is in the coordinates of the root, and `nails` are the boxes of the nails by slot. */
export function nearestSlot(
  partType: ManicurePartTypeId,
  point: XY,
  nails: ReadonlyMap<number, Sprite>,
  root: Sprite,
): Nearest {
  const toNail = (slot: number) => {
    const nail = nails.get(slot);
    return nail ? Mathf.distance(point, middleOf(nail, root)) : Infinity;
  };
  if (NAIL_TYPES.includes(partType)) {
    const slot = lowest([...nails.keys()], toNail);
    return [slot, toNail(slot)];
  }
  if (partType === MPartType.RING) {
    const toRing = (slot: number) => {
      const { x = 0, y = 0 } = ringLayoutOf(slot) ?? {};
      return Mathf.distance(point, { x, y: -y });
    };
    const score = (slot: number) => {
      const nail = toNail(slot);
      return nail < NAIL_REACH ? (nail + toRing(slot)) / 2 : toRing(slot);
    };
    const slot = lowest(slotsOf(partType), score);
    return [slot, toRing(slot)];
  }
  const field = FIELDS[partType];
  if (!field) return [1, 0];
  const isInside = point.x >= field.left && point.x <= field.right && point.y >= field.top && point.y <= field.bottom;
  return isInside ? [1, 0] : [null, null];
}
