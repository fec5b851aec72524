/** The doll's clips. */
import type { TableContent } from '../../../src/tables/registry';
import { allClips, clipFile } from '../../models/clips/clips';
import { byId } from '../../pipeline/byId';

/**
 * The keys of `allClips` are the clip ids, so a new clip there gets its row here.
 */
export default byId(
  Object.keys(await allClips()).map((id) => ({ id, path: clipFile(id) })),
) satisfies TableContent<'animation_db'>;
