/** What can be seen in a dream. */
import type { TableContent } from '../../src/tables/registry';
import { thingPicture, things } from '../dreams/dreams';
import { byId } from '../pipeline/byId';

export default byId(
  things.map(({ name }, index) => ({ id: index + 1, name, icon: thingPicture(index + 1) })),
) satisfies TableContent<'dream_item_db'>;
