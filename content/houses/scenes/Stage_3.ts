/** The rings make a tower only if the widest one is at the bottom. */
import { order, puzzle } from '../recipes';
import { room } from '../rooms';
import { thing } from '../scene';

export default puzzle(
  {
    name: '叠叠彩虹塔',
    task: '从最大的圆环开始叠上去！',
    theme: 'sea',
    backdrop: room('sea', 'stars'),
    ground: 500,
  },
  {
    window: thing('bayWindow', [150, 350], { size: 1.3 }),
    clock: thing('clockOfThree', [440, 200], { size: 1.1 }),
    tower: thing('ringPost', [278, 620], { size: 1.25 }),
    small: thing('ringSmall', [120, 690], { size: 1.15 }),
    huge: thing('ringHuge', [390, 700], { size: 1.15 }),
    middle: thing('ringMiddle', [130, 800], { size: 1.15 }),
    large: thing('ringLarge', [400, 810], { size: 1.15 }),
  },
  order('tower', ['huge', 'large', 'middle', 'small']),
);
