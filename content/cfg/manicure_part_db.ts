import type { TableContent } from '../../src/tables/registry';
import { partRows } from '../manicure/parts';

export default partRows satisfies TableContent<'manicure_part_db'>;
