/*
 * Makes a row for each food; bAdv is left out entirely unless it is set.
 */
import type { TableContent } from '../../src/tables/registry';
import { foods } from '../babies/things';
import { byId } from '../pipeline/byId';

export default byId(
  foods.map(({ id, bAdv }) => ({ id, icon: `res/icon_baby/food_${id}.png`, ...(bAdv && { bAdv }) })),
) satisfies TableContent<'make_baby_food_db'>;
