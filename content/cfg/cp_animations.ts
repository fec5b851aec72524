/** The pictures of the acts from which a player could choose. */
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';

export default byId(
  Array.from({ length: 5 }, (_, id) => ({ id, iconUrl: `res/ui/pnl_cp_test/act${id}.png` })),
) satisfies TableContent<'cp_animations'>;
