/*
 * Publishes the finished suit rows unchanged, as a table by id.
 */
import type { TableContent } from '../../src/tables/registry';
import { suitRows } from '../manicure/suits';
import { byId } from '../pipeline/byId';

export default byId(suitRows) satisfies TableContent<'manicure_shop_suit_db'>;
