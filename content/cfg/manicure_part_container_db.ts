import type { TableContent } from '../../src/tables/registry';
import { nailPictures } from '../manicure/parts';

export default Object.fromEntries(
  nailPictures.map(({ id }) => [id, { id }]),
) satisfies TableContent<'manicure_part_container_db'>;
