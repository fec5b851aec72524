/** Clips of the props of the rooms. */
import type { TableContent } from '../../../src/tables/registry';
import { clipFile } from '../../models/clips/clips';
import { byId } from '../../pipeline/byId';
import { allProps } from '../../rooms/props/props';

/**
 * Only `clips` is taken from the props; its keys become the ids, from which `clipFile` makes the
 * paths.
 */
const { clips } = await allProps();
export default byId(
  Object.keys(clips).map((id) => ({ id, path: clipFile(id) })),
) satisfies TableContent<'animation_db'>;
