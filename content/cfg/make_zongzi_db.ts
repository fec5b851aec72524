/** Fillings, flavours and shapes of rice dumplings. */
import type { TableContent } from '../../src/tables/registry';
import { dumplingParts } from '../crafts/dumplings';

export default Object.fromEntries(
  dumplingParts.map(({ row }) => [row.id, row]),
) satisfies TableContent<'make_zongzi_db'>;
