/** Every rabbit wants a lantern of its own. */
import { night } from '../places';
import { count, puzzle } from '../recipes';
import { thing } from '../scene';

export default puzzle(
  {
    name: '一兔一灯笼',
    task: '一只小兔一盏灯，点够就拍灯笼！',
    theme: 'candy',
    backdrop: night,
    ground: 430,
  },
  {
    lanterns: thing('lanternString', [278, 330], { size: 1.06 }),
    bunny1: thing('bunny', [100, 600], { size: 1.25 }),
    bunny2: thing('bunny', [280, 610], { size: 1.25, theme: 'sea' }),
    bunny3: thing('bunny', [455, 600], { size: 1.25, theme: 'sun' }),
    bunny4: thing('bunny', [110, 790], { size: 1.25, theme: 'moon' }),
    bunny5: thing('bunny', [250, 800], { size: 1.25, theme: 'berry' }),
    star: thing('glowingStar', [430, 800], { size: 2 }),
  },
  count('lanterns', 'star', 5),
);
