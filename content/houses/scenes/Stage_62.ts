/** The board shows two apples and one more. The rabbit wants as many. */
import { disc, line } from '../../art/svg';
import { lesson } from '../places';
import { count, puzzle } from '../recipes';
import { thing } from '../scene';

const apple = (x: number) =>
  disc(x, 6, 28, { fill: '#ff9db4', stroke: '#fff', 'stroke-width': 5 }) + line(`M${x},-26 q4,-14 14,-16`, '#fff', 6);

/** In front of the tree, though higher than its foot. */
const HANGING = { size: 1.2, layer: 660 };

export default puzzle(
  {
    name: '苹果加一加',
    task: '一共几个苹果？放好再点点篮子！',
    theme: 'berry',
    backdrop: lesson(
      'meadow',
      apple(-134) +
        apple(-66) +
        line('M-22,6 h32 M-6,-10 v32', '#fff', 8) +
        apple(46) +
        line('M92,-2 h28 M92,14 h28', '#fff', 8) +
        line('M140,-12 C140,-34 172,-32 168,-12 C166,2 154,2 154,16 M154,32 v1', '#fff', 9),
    ),
    ground: 420,
  },
  {
    tree: thing('appleTree', [110, 650], { size: 1.2 }),
    apple: thing('apple', [118, 474], HANGING),
    apple1: thing('apple', [50, 522], HANGING),
    apple2: thing('apple', [158, 536], HANGING),
    basket: thing('appleBasket', [380, 700], { size: 1.45 }),
    rabbit: thing('bunny', [460, 890], { size: 1.3 }),
    book: thing('blueBook', [80, 870], { size: 1.2 }),
  },
  count('basket', ['apple', 'apple1', 'apple2'], 3),
);
