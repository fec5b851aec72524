/** How makeup is painted on by hand: with which row of `brush_db`, and how much of each half must be painted. */
import { PART_TYPE } from '../../../src/data/constants/PART_TYPE';
import type { ItemRow } from '../../../src/tables/items';

/** The painting rules by part type. Lips are one area, so they have no right half. */
export const paintedWith: Readonly<Record<number, Partial<ItemRow>>> = {
  [PART_TYPE.eyebrows]: { p1: 10, checkLeft: 0.6, checkRight: 0.6 },
  [PART_TYPE.lashes]: { p1: 11, checkLeft: 0.6, checkRight: 0.6 },
  [PART_TYPE.eyeShadow]: { p1: 12, checkLeft: 0.6, checkRight: 0.6 },
  [PART_TYPE.blush]: { p1: 14, checkLeft: 0.6, checkRight: 0.6 },
  [PART_TYPE.lips]: { p1: 15, checkLeft: 0.8, checkRight: 0 },
};
