/** The tracks of the running games. */
import type { TableContent } from '../../../src/tables/registry';
import { byId } from '../../pipeline/byId';
import { walk } from '../../tracks/summer/walk';
import { trackFile, tracks } from '../../tracks/tracks';

/**
 * Spreading both tables into one object means an id found in both gets a single row, with its path
 * built from that id.
 */
export default byId(
  Object.keys({ ...tracks, ...walk }).map((id) => ({ id, type: 0, resPath: trackFile(id) })),
) satisfies TableContent<'model_db'>;
