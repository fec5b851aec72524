import type { TableContent } from '../../src/tables/registry';
import { partAwards } from '../ladder/awards';

export default Object.fromEntries(
  partAwards.map((row) => [row.partId, row]),
) satisfies TableContent<'pvp_part_award_db'>;
