/**
 * The characters of the popularity ranking. Their ranges overlap, so that the places change from day to day. Nobody
 * here has the index 0, which means that there is no favourite.
 */
import type { TableContent } from '../../src/tables/registry';
import type { Range } from '../../src/tables/types';
import { byId } from '../pipeline/byId';

const ranges: Readonly<Record<number, Range>> = {
  1: [86000, 99900],
  2: [71000, 92000],
  3: [80000, 97000],
  4: [68000, 90000],
  5: [70000, 94000],
  10: [62000, 88000],
  12: [64000, 96000],
  14: [66000, 91000],
  18: [58000, 86000],
  20: [60000, 89000],
};

export default byId(
  Object.entries(ranges).map(([id, popularity]) => ({ id: Number(id), popularity })),
) satisfies TableContent<'anniversary_rank_db'>;
