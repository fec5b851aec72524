/** The doll's clips. */
import type { TableContent } from '../../../src/tables/registry';
import { allClips, clipFile } from '../../models/clips/clips';

export default Object.fromEntries(
  Object.keys(await allClips()).map((id) => [id, { id, path: clipFile(id) }]),
) satisfies TableContent<'animation_db'>;
