/** Fillings, flavours and shapes of rice dumplings. */
import type { TableContent } from '../../src/tables/registry';
import { dumplingParts } from '../crafts/dumplings';
import { byId } from '../pipeline/byId';

export default byId(dumplingParts.map(({ row }) => row)) satisfies TableContent<'make_zongzi_db'>;
