/** The doll's clips. */
import type { TableContent } from '../../../src/tables/registry';
import { clips } from '../../models/clips/clips';

export default Object.fromEntries(
  Object.keys(clips).map((id) => [id, { id, path: `res/animation/${id}.lani` }]),
) satisfies TableContent<'animation_db'>;
