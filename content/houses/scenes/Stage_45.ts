/** How many socks does a caterpillar need? */
import { forest } from '../places';
import { count, puzzle } from '../recipes';
import { thing } from '../scene';

export default puzzle(
  {
    name: '毛毛虫的袜子',
    task: '几只脚穿几只袜，再拍拍它！',
    theme: 'candy',
    backdrop: forest,
    ground: 380,
  },
  {
    mushroom: thing('mushroom', [90, 460], { size: 1.3 }),
    snail: thing('snail', [440, 450], { size: 1.4 }),
    worm: thing('coldCaterpillar', [278, 640], { size: 1.2 }),
    sock: thing('sock', [278, 830], { size: 1.9 }),
  },
  count('worm', 'sock', 6),
);
