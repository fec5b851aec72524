/*
 * Lists the canteen's dishes with their kinds, and takes each picture from the dish's id.
 */
import type { TableContent } from '../../src/tables/registry';
import { dishes, pictureOf } from '../classroom/dishes';
import { byId } from '../pipeline/byId';

export default byId(
  dishes.map(({ id, type }) => ({ id, type, icon: pictureOf(id) })),
) satisfies TableContent<'canteen_food_db'>;
