/*
 * Publishes the finished part rows unchanged, as a table by id.
 */
import type { TableContent } from '../../src/tables/registry';
import { partRows } from '../manicure/parts';
import { byId } from '../pipeline/byId';

export default byId(partRows) satisfies TableContent<'manicure_part_db'>;
