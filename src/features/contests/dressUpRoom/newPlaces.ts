import type { XY } from '../../../platform';
import { DRESS_UP_ROOM_PART_TYPE as TYPE } from '../../../tables/dress-up-room';

/**
 * The places of new parts: how far on either side of the middle of the room, and how far below the top of the wall or
 * the floor. The doll will stand in the middle, so the first parts are beside her. None is higher than the one before
 * it, so each new part is in front of the others.
 */
const PLACES = {
  [TYPE.FURNITURE]: [
    [165, 30],
    [225, 75],
    [150, 115],
    [75, 130],
    [200, 175],
    [60, 200],
  ],
  [TYPE.WALL_HANGINGS]: [
    [175, 400],
    [250, 440],
    [110, 470],
    [190, 490],
    [40, 500],
  ],
} as const;
/** A part this close to a place takes it. The places are so far apart that it can take only one. */
const NEAR = 35;

/** Finds the first place on the wall or the floor that no part has taken. */
export function findNewPlace(type: keyof typeof PLACES, { x: middle, y: top }: XY, parts: readonly XY[]): XY {
  const places = PLACES[type].flatMap(([aside, y]) => [aside, -aside].map((x) => ({ x: middle + x, y: top + y })));
  return places.find(({ x, y }) => parts.every((part) => Math.hypot(part.x - x, part.y - y) > NEAR)) ?? places[0]!;
}
