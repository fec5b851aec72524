/** Flowers belong on the swing, and fruit belongs to the picnic. */
import { puzzle, sort } from '../recipes';
import { outdoors } from '../rooms';
import { thing } from '../scene';

/**
 * Sorts six things into two baskets, three for each. Here the basket is the key and its things are
 * the list, the other way round from give, where the thing that is moved comes first. The three
 * flowers share the drawing 'bloom' and differ by theme, so a colour is no clue to the basket.
 * Flowers and fruit lie mixed, and the swing takes no part.
 */
export default puzzle(
  {
    name: '花篮和果篮',
    task: '花儿放花篮，水果放果篮！',
    theme: 'sun',
    backdrop: outdoors,
    ground: 420,
  },
  {
    swing: thing('swing', [278, 490], { size: 1.4 }),
    fruits: thing('fruitBasket', [130, 640], { size: 1.3 }),
    flowers: thing('flowerBasket', [425, 640], { size: 1.3 }),
    pinkFlower: thing('bloom', [75, 800], { size: 1.25, theme: 'candy' }),
    pear: thing('pear', [195, 765], { size: 1.5 }),
    blueFlower: thing('bloom', [300, 830], { size: 1.25, theme: 'sea' }),
    strawberry: thing('strawberry', [410, 765], { size: 1.5 }),
    goldFlower: thing('bloom', [480, 880], { size: 1.25, theme: 'moon' }),
    cherries: thing('cherries', [180, 885], { size: 1.5 }),
  },
  sort({ flowers: ['pinkFlower', 'blueFlower', 'goldFlower'], fruits: ['pear', 'strawberry', 'cherries'] }),
);
