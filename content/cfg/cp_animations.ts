/** The pictures of the acts from which a player could choose. */
import type { TableContent } from '../../src/tables/registry';

export default Object.fromEntries(
  Array.from({ length: 5 }, (_, id) => [id, { id, iconUrl: `res/ui/pnl_cp_test/act${id}.png` }]),
) satisfies TableContent<'cp_animations'>;
