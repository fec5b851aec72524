/** Clips of the props of the rooms. */
import type { TableContent } from '../../../src/tables/registry';
import { propClips } from '../../rooms/props/props';

export default Object.fromEntries(
  Object.keys(propClips).map((id) => [id, { id, path: `res/animation/${id}.lani` }]),
) satisfies TableContent<'animation_db'>;
