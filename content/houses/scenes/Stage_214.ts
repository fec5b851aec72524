/** The puppets show how a butterfly grows up. */
import { forest } from '../places';
import { order, puzzle } from '../recipes';
import { thing } from '../scene';

/**
 * Puts four cards on a stage in the order of a life. From left to right they lie as cocoon,
 * butterfly, egg, caterpillar, so the answer starts at the third card, at x 345, and comes round
 * to the first two. The fox and the lamb are not in the rule and can be moved freely.
 */
export default puzzle(
  {
    name: '蝴蝶的故事',
    task: '先有什么？后有什么？排一排！',
    theme: 'meadow',
    backdrop: forest,
    ground: 420,
  },
  {
    stage: thing('puppetStage', [278, 560], { size: 1.08 }),
    cocoon: thing('cardCocoon', [76, 725], { theme: 'sun', size: 1.15 }),
    butterfly: thing('cardButterfly', [211, 745], { theme: 'candy', size: 1.15 }),
    egg: thing('cardEgg', [345, 725], { theme: 'sea', size: 1.15 }),
    caterpillar: thing('cardCaterpillar', [480, 745], { theme: 'berry', size: 1.15 }),
    fox: thing('fox', [170, 895], { size: 1.2 }),
    lamb: thing('lamb', [380, 895], { size: 1.2 }),
  },
  order('stage', ['egg', 'caterpillar', 'cocoon', 'butterfly']),
);
