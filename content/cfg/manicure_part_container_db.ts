/*
 * Makes a container row for each nail picture, holding nothing but its id.
 */
import type { TableContent } from '../../src/tables/registry';
import { nailPictures } from '../manicure/parts';
import { byId } from '../pipeline/byId';

export default byId(nailPictures.map(({ id }) => ({ id }))) satisfies TableContent<'manicure_part_container_db'>;
