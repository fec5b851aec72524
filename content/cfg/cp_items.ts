/** The symbols of the partner test, three to a row. */
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';

export default byId(
  Array.from({ length: 9 }, (_, id) => ({ id, iconUrl: `res/ui/pnl_cp_test/symbol${id}.png` })),
) satisfies TableContent<'cp_items'>;
