/** The egg is cold. A flame moves into the hearth when there is wood, and a scarf does the rest. */
import { cave } from '../places';
import { order, puzzle, work } from '../recipes';
import { thing } from '../scene';

export default puzzle(
  {
    name: '暖暖的龙蛋',
    task: '木头铺好，火苗进炉，龙蛋盖围巾！',
    theme: 'meadow',
    backdrop: cave,
    ground: 420,
  },
  {
    hearth: thing('hearth', [390, 560], { size: 1.3 }),
    egg: thing('coldEgg', [150, 640], { size: 1.4 }),
    wood: thing('wood', [460, 780], { size: 1.5 }),
    flame: thing('flame', [310, 780]),
    scarf: thing('scarf', [150, 870], { size: 1.9 }),
    ice: thing('snowflake', [420, 890], { size: 1.4 }),
  },
  order('hearth', ['wood', 'flame'], ['wood', 'flame']),
  work('scarf', 'egg'),
);
