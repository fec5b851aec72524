/** The goods of the lucky cat's shop: "res/ui/icon/cat_THING_AMOUNT.png". */
import { catGoods } from '../items/catGoods';
import { sticker } from '../items/sticker';

export default Object.entries(catGoods).map(([name, drawing]) => sticker(`res/ui/icon/cat_${name}.png`, drawing, 130));
