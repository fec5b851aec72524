/** The places that story scripts name. */
import type { TableContent } from '../../src/tables/registry';
import { byKey } from '../pipeline/byId';
import { ANCHORS } from '../stories/stage';

/**
 * The name under which a script finds a place is copied into the row, since byKey needs it as a
 * field.
 */
export default byKey(
  'key',
  Object.entries(ANCHORS).map(([key, place]) => ({ key, ...place })),
) satisfies TableContent<'cinema_anchor_db'>;
