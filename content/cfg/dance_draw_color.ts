/** The characters that each pen of the magic ball can call: those in its colour. */
import type { TableContent } from '../../src/tables/registry';
import { pens } from '../dances/pens';
import { byId } from '../pipeline/byId';

const called: Readonly<Record<string, readonly number[]>> = {
  red: [7, 27, 37],
  green: [3, 14, 29],
  purple: [2, 8, 17],
  // The last one is the spirit of the water.
  blue: [9, 12, 102],
  pink: [4, 24, 36],
  orange: [0, 6, 22],
  yellow: [1, 18, 35],
};

export default byId(
  pens.map(({ name, color }, id) => ({ id, color, contractIndexs: called[name]! })),
) satisfies TableContent<'dance_draw_color'>;
