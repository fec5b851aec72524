/** The glass collects sunlight and lights a fire, the fire lights a torch, and the torch melts the ice. */
import { snow } from '../places';
import { find, puzzle, work } from '../recipes';
import { inside, thing } from '../scene';

export default puzzle(
  {
    name: '冰块里的企鹅',
    task: '小企鹅冻住了，怎么生火呢？',
    theme: 'sun',
    backdrop: snow,
    ground: 390,
  },
  {
    sun: thing('sun', [450, 190], { size: 1.8 }),
    ice: thing('icePenguin', [150, 600], { size: 1.35 }),
    wood: thing('campWood', [420, 640], { size: 1.25 }),
    torch: thing('burningStick', [330, 700], { size: 1.1 }),
    chest: thing('chest', [170, 820], { size: 1.25, theme: 'berry' }),
    glass: thing('magnifier', inside('chest', 'inside'), { size: 1.15 }),
  },
  find('chest', 'glass'),
  work('glass', 'wood', 'torch'),
  work('torch', 'ice'),
);
