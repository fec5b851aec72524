/** The tools of skincare. Nobody owns them: they are chosen again for each step. */
import { ITEM_TYPE, TOOL_PRICE, WEAR_KIND } from '../../../src/tables/items';
import { tools } from '../../skincare/tools';
import { item, table } from './row';

/** The free tools alone are enough for the highest praise of the result, which needs 150 coins. */
const COINS_PER_USE = 25;
const DIAMONDS = 5;

export default table(
  tools.map(({ id, name, icon, step, price }) =>
    item(ITEM_TYPE.wear, `${id}`, name, {
      icon,
      subType: WEAR_KIND.skincareTool,
      gid: step,
      order: price,
      num0: price + 1,
      num1: price === TOOL_PRICE.diamonds ? DIAMONDS : 0,
      num3: COINS_PER_USE,
      p1: id,
    }),
  ),
);
