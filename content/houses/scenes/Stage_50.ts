/**
 * The three scales of the sun's sceptre: one is in the chest, one under the stone, and the lion gives one for a fish.
 */
import { sunTemple } from '../kingdoms';
import { find, order, puzzle, work } from '../recipes';
import { inside, thing } from '../scene';

export default puzzle(
  {
    name: '泽衍权之谜',
    task: '找齐三片鳞，从大到小装好！',
    theme: 'sun',
    backdrop: sunTemple,
    ground: 420,
  },
  {
    sceptre: thing('sunSceptre', [278, 600], { size: 1.1 }),
    chest: thing('chest', [90, 700], { theme: 'berry' }),
    large: thing('scaleLarge', inside('chest', 'inside'), { size: 0.9 }),
    rock: thing('crackedRock', [465, 700], { size: 1.05 }),
    middle: thing('scaleMiddle', [400, 800], { size: 0.9 }),
    lion: thing('lion', [90, 850], { size: 1.2 }),
    small: thing('scaleSmall', [205, 860]),
    hammer: thing('hammer', [310, 740], { size: 1.2 }),
    fish: thing('fish', [480, 850], { size: 1.1 }),
  },
  find('chest', 'large'),
  work('hammer', 'rock', 'middle'),
  work('fish', 'lion', 'small'),
  order('sceptre', ['large', 'middle', 'small']),
);
