/** A lollipop that is planted and watered becomes a tree. */
import { candyHills } from '../places';
import { order, puzzle } from '../recipes';
import { thing } from '../scene';

/**
 * Takes two steps on one bed, planting before watering. The second list given to order is
 * optional, since the sunflower puzzle does without it; here it singles out the lollipop, the
 * first step, and leaves out the can.
 */
export default puzzle(
  {
    name: '种一棵糖果树',
    task: '种下棒棒糖，浇浇水会怎样？',
    theme: 'candy',
    backdrop: candyHills,
    ground: 420,
  },
  {
    bed: thing('candyBed', [290, 660], { size: 1.4 }),
    mushroom: thing('mushroom', [60, 560], { theme: 'berry' }),
    lamb: thing('lamb', [70, 760], { size: 1.25 }),
    can: thing('wateringCan', [420, 860], { size: 1.45 }),
    lollipop: thing('lollipop', [200, 880], { size: 1.7 }),
  },
  order('bed', ['lollipop', 'can'], ['lollipop']),
);
