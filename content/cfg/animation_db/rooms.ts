/** Clips of the props of the rooms. */
import type { TableContent } from '../../../src/tables/registry';
import { clipFile } from '../../models/clips/clips';
import { allProps } from '../../rooms/props/props';

const { clips } = await allProps();
export default Object.fromEntries(
  Object.keys(clips).map((id) => [id, { id, path: clipFile(id) }]),
) satisfies TableContent<'animation_db'>;
