/** The glass collects sunlight, which melts the ice. */
import { snow } from '../places';
import { find, puzzle, work } from '../recipes';
import { inside, thing } from '../scene';

export default puzzle(
  {
    name: '冰块里的企鹅',
    task: '小企鹅冻住了，宝箱里有帮手吗？',
    theme: 'sun',
    backdrop: snow,
    ground: 390,
  },
  {
    sun: thing('sun', [450, 190], { size: 1.8 }),
    ice: thing('icePenguin', [180, 640], { size: 1.35 }),
    chest: thing('chest', [420, 810], { size: 1.25, theme: 'berry' }),
    glass: thing('magnifier', inside('chest', 'inside'), { size: 1.15 }),
  },
  find('chest', 'glass'),
  work('glass', 'ice'),
);
