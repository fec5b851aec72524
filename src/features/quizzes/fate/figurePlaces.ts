import type { RoleId } from '../../../contracts/rows';
import type { XY } from '../../../platform';

/** Most pictures have the same frame, with the character in the middle. */
const IN_FRAME: XY = { x: 50, y: 190 };
const OTHERS: Readonly<Record<RoleId, XY>> = {
  r1: { x: -10, y: 300 },
  r2: { x: 0, y: 300 },
  r7: { x: 0, y: 300 },
  r24: { x: 0, y: 300 },
  r25: { x: 0, y: 300 },
  r9: { x: -80, y: 250 },
  r26: { x: 30, y: 300 },
  r3: { x: 57, y: 263 },
  r27: { x: -4, y: 252 },
  r17: { x: 50, y: 250 },
  r16: { x: 50, y: 250 },
  r31: { x: 30, y: 250 },
  r14: { x: 20, y: 250 },
  /** The picture of the deer is as wide as it is high. */
  r134: { x: 50, y: 330 },
};
/** The place of a character's picture on the result screen. */
export const placeOf = (roleId: RoleId) => OTHERS[roleId] ?? IN_FRAME;
