/** The four things at each place of a dream. */
import type { TableContent } from '../../src/tables/registry';
import { dreams, things } from '../dreams/dreams';

export default Object.fromEntries(
  dreams
    .flatMap(({ places }) => places)
    .map((place) => [place.id, { id: place.id, dreamItemIds: place.things.map((thing) => things.indexOf(thing) + 1) }]),
) satisfies TableContent<'dream_test_final_choose_db'>;
