/*
 * Exports shapeRows directly, so they must already be keyed as the table needs.
 */
import type { TableContent } from '../../src/tables/registry';
import { shapeRows } from '../manicure/parts';

export default shapeRows satisfies TableContent<'manicure_shape_db'>;
