/** First the seed, then water, then the sun. */
import { order, puzzle } from '../recipes';
import { outdoors } from '../rooms';
import { thing } from '../scene';

/**
 * Lets three things act on one pot in a fixed order. Left to right they lie as sun, seeds, can,
 * while the answer is seeds, can, sun, so going along the row fails at once. The tree and the frog
 * have no part in the rule.
 */
export default puzzle(
  {
    name: '向日葵快长大',
    task: '先做什么，再做什么才会开花？',
    theme: 'sea',
    backdrop: outdoors,
    ground: 430,
  },
  {
    tree: thing('tree', [80, 520], { size: 1.1 }),
    frog: thing('frog', [470, 570], { size: 1.1 }),
    pot: thing('growingPot', [280, 680], { size: 1.25 }),
    sun: thing('sun', [90, 790], { size: 1.6 }),
    seeds: thing('seedBag', [280, 830], { size: 1.2, theme: 'berry' }),
    can: thing('wateringCan', [460, 810], { size: 1.3 }),
  },
  order('pot', ['seeds', 'can', 'sun']),
);
