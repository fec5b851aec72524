/** Both menus have two dishes of each kind, so every wish can be met. */
import type { TableContent } from '../../src/tables/registry';
import { dishes, kinds } from '../classroom/dishes';

const foodTextArr = kinds.map(({ wish }) => wish);
const menu = (id: '1' | '2', places: readonly number[]) => ({
  id,
  foodIds: places.flatMap((place) => dishes.filter((_, index) => index % 4 === place).map((dish) => dish.id)),
  foodTextArr,
});

export default { 1: menu('1', [0, 1]), 2: menu('2', [2, 3]) } satisfies TableContent<'canteen_config_db'>;
