/** The kite hangs too high for the monkey. A tower of crates stands only with the largest one at the bottom. */
import { theatre } from '../places';
import { order, puzzle } from '../recipes';
import { thing } from '../scene';

export default puzzle(
  {
    name: '够不到的风筝',
    task: '把箱子从大到小叠起来吧！',
    theme: 'meadow',
    backdrop: theatre,
    ground: 420,
  },
  {
    kite: thing('kite', [330, 250], { size: 1.5 }),
    tower: thing('crateTower', [300, 610]),
    monkey: thing('monkey', [110, 600], { size: 1.4 }),
    small: thing('crate', [445, 640], { size: 0.7, theme: 'berry' }),
    large: thing('crate', [140, 840], { size: 1.35, theme: 'sea' }),
    middle: thing('crate', [380, 850], { theme: 'sun' }),
  },
  order('tower', ['large', 'middle', 'small']),
);
