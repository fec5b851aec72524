/** The colours on the arch take turns. */
import { roseGarden } from '../places';
import { order, puzzle } from '../recipes';
import { thing } from '../scene';

export default puzzle(
  {
    name: '花拱门的秘密',
    task: '粉、黄、蓝……接下来是什么？',
    theme: 'berry',
    backdrop: roseGarden,
    ground: 420,
  },
  {
    arch: thing('patternArch', [278, 600], { size: 1.2 }),
    bunny: thing('bunny', [278, 610], { size: 1.3 }),
    blue: thing('archBloom', [120, 770], { theme: 'sea', size: 1.45 }),
    pink: thing('archBloom', [280, 830], { theme: 'candy', size: 1.45 }),
    gold: thing('archBloom', [440, 770], { theme: 'sun', size: 1.45 }),
  },
  order('arch', ['pink', 'gold', 'blue']),
);
