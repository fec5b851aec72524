/** Everybody whom the fate test can find, in the order of the contracts. */
import type { TableContent } from '../../src/tables/registry';
import { fateRows } from './role_test';

export default Object.fromEntries(
  fateRows.map(({ contractIdx }) => [contractIdx, { contractIdx, order: contractIdx }]),
) satisfies TableContent<'role_test_predestination'>;
