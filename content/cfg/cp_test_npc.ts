/** Which pairs three symbols bring. */
import type { TableContent } from '../../src/tables/registry';
import { matches, pairs } from '../partners/partners';
import { byId } from '../pipeline/byId';

export default byId(
  matches(pairs).map(({ ids, ...row }) => ({ ...row, fixedNpcIds: ids })),
) satisfies TableContent<'cp_test_npc'>;
