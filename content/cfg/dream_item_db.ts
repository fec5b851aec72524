/** What can be seen in a dream. */
import type { TableContent } from '../../src/tables/registry';
import { thingPicture, things } from '../dreams/dreams';

export default Object.fromEntries(
  things.map(({ name }, index) => [index + 1, { id: index + 1, name, icon: thingPicture(index + 1) }]),
) satisfies TableContent<'dream_item_db'>;
