import type { TableContent } from '../../src/tables/registry';
import { suitRows } from '../manicure/suits';

export default suitRows satisfies TableContent<'manicure_shop_suit_db'>;
