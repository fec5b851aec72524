/** An offer that is far too small costs a lot of patience; a good one still costs a little. */
import type { TableContent } from '../../src/tables/registry';

export default [
  { percent: 0, costPatience: 20 },
  { percent: 25, costPatience: 14 },
  { percent: 50, costPatience: 10 },
  { percent: 75, costPatience: 7 },
  { percent: 100, costPatience: 4 },
] satisfies TableContent<'card_deal_patience_mapping_db'>;
