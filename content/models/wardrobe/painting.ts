/** How makeup is painted on by hand: with which row of `brush_db`, and how much of each half must be done. */
import type { ItemRow } from '../../../src/tables/items';

/** By its type. Lips are one area. */
export const paintedWith: Readonly<Record<number, Partial<ItemRow>>> = {
  0: { p1: 10, checkLeft: 0.6, checkRight: 0.6 },
  1: { p1: 11, checkLeft: 0.6, checkRight: 0.6 },
  2: { p1: 12, checkLeft: 0.6, checkRight: 0.6 },
  4: { p1: 14, checkLeft: 0.6, checkRight: 0.6 },
  5: { p1: 15, checkLeft: 0.8, checkRight: 0 },
};
