/** Everybody whom the fate test can find, in the order of the contracts. */
import type { TableContent } from '../../src/tables/registry';
import { byKey } from '../pipeline/byId';
import { fateRows } from './role_test';

export default byKey(
  'contractIdx',
  fateRows.map(({ contractIdx }) => ({ contractIdx, order: contractIdx })),
) satisfies TableContent<'role_test_predestination'>;
