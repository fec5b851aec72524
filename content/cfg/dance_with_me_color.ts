/**
 * The partners that each pen can call to dance-with-me: those who wear its colour, or love it. Together the pens call
 * everybody.
 */
import type { TableContent } from '../../src/tables/registry';
import { pens } from '../dances/pens';
import { byId } from '../pipeline/byId';

/** The partners' ids, in the order of the pens. */
const CALLED = [
  [0, 9, 8],
  [3, 7],
  [6, 2, 4],
  [5, 1, 4],
  [2, 6, 0],
  [8, 1, 9],
  [7, 5, 0],
];

export default byId(
  CALLED.map((npcIds, id) => ({ id, color: pens[id]!.color, npcIds })),
) satisfies TableContent<'dance_with_me_color'>;
