/** The places that story scripts name. */
import type { TableContent } from '../../src/tables/registry';
import { ANCHORS } from '../stories/stage';

export default Object.fromEntries(
  Object.entries(ANCHORS).map(([key, { x, y }]) => [key, { key, x, y }]),
) satisfies TableContent<'cinema_anchor_db'>;
