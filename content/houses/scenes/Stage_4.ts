/** The watering can is in the chest, and so is a butterfly for the flower. */
import { find, puzzle, work } from '../recipes';
import { outdoors } from '../rooms';
import { inside, thing } from '../scene';

export default puzzle(
  {
    name: '花儿渴了',
    task: '小花渴了，水壶藏在哪里呀？',
    theme: 'meadow',
    backdrop: outdoors,
    ground: 420,
  },
  {
    tree: thing('tree', [90, 500], { size: 1.2 }),
    swing: thing('swing', [420, 540], { size: 1.1 }),
    chest: thing('chest', [150, 690], { size: 1.35, theme: 'berry' }),
    can: thing('wateringCan', inside('chest', 'inside'), { size: 1.2, theme: 'sea' }),
    plant: thing('plant', [390, 810], { size: 1.5, theme: 'candy' }),
    butterfly: thing('butterfly', [470, 620], { size: 1.2 }),
  },
  find('chest', 'can'),
  work('can', 'plant', 'butterfly'),
);
