/** The dances for a stroke through each cell of the pad. */
import type { TableContent } from '../../src/tables/registry';
import { dancesIn, idOfDance } from '../dances/dances';
import { byId } from '../pipeline/byId';

export default byId(
  Array.from({ length: 9 }, (_, id) => ({ id, animationIds: dancesIn(id + 1).map(idOfDance) })),
) satisfies TableContent<'dance_box_animation'>;
