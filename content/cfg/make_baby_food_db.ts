import type { TableContent } from '../../src/tables/registry';
import { foods } from '../babies/things';

export default Object.fromEntries(
  foods.map(({ id, bAdv }) => [id, { id, icon: `res/icon_baby/food_${id}.png`, ...(bAdv && { bAdv }) }]),
) satisfies TableContent<'make_baby_food_db'>;
