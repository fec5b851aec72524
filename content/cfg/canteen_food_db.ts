import type { TableContent } from '../../src/tables/registry';
import { dishes, pictureOf } from '../classroom/dishes';

export default Object.fromEntries(
  dishes.map(({ id, type }) => [id, { id, type, icon: pictureOf({ id }) }]),
) satisfies TableContent<'canteen_food_db'>;
