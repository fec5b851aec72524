/** Which pairs three symbols bring. */
import type { TableContent } from '../../src/tables/registry';
import { matches, pairs } from '../partners/partners';

export default Object.fromEntries(
  matches(pairs).map(({ ids, ...row }) => [row.id, { ...row, fixedNpcIds: ids }]),
) satisfies TableContent<'cp_test_npc'>;
