import type { RoleId } from '../../../contracts/rows';
import type { XY } from '../../../platform';

/** For pictures that all have the same frame, with the character in the middle. */
const IN_FRAME: XY = { x: 50, y: 190 };
const FRAMED: readonly RoleId[] = [
  ...['main', 'r32', 'r33', 'r34', 'r35', 'r36', 'r37', 'r38', 'r39', 'r40', 'r41', 'r42', 'r43', 'r44', 'r45'],
  ...['r46', 'r47', 'r48', 'r49', 'r50', 'r51', 'r52', 'r53', 'r54', 'r55', 'r56', 'r57', 'r58', 'r59', 'r60'],
  ...['r61', 'r62', 'r63', 'r64', 'r65', 'r66', 'r67', 'r68', 'r132', 'r133'],
];

/** The place of each character's picture on the result screen. */
export const ROLE_ID_TO_POS: Readonly<Record<RoleId, XY>> = {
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
  ...Object.fromEntries(FRAMED.map((id) => [id, IN_FRAME])),
};
