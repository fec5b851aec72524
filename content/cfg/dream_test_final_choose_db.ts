/** The four things at each place of a dream. */
import type { TableContent } from '../../src/tables/registry';
import { dreams, things } from '../dreams/dreams';
import { byId } from '../pipeline/byId';

export default byId(
  dreams
    .flatMap(({ places }) => places)
    .map((place) => ({ id: place.id, dreamItemIds: place.things.map((thing) => things.indexOf(thing) + 1) })),
) satisfies TableContent<'dream_test_final_choose_db'>;
