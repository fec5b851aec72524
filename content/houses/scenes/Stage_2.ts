/** Everybody gets what they like. */
import { give, puzzle } from '../recipes';
import { outdoors } from '../rooms';
import { thing } from '../scene';

/**
 * Matches three foods to three animals, with the food as the key and its eater as the value. No
 * food lies below the animal that wants it: the banana at x 140 is under the bunny at x 110 but
 * goes to the monkey at x 280. Keep that when moving things, or the layout gives the answer away.
 */
export default puzzle(
  {
    name: '午餐时间到',
    task: '大家都饿啦，谁爱吃什么呢？',
    theme: 'berry',
    backdrop: outdoors,
    ground: 330,
  },
  {
    tree: thing('tree', [280, 400], { size: 1.3 }),
    bunny: thing('bunny', [110, 560], { size: 1.35 }),
    monkey: thing('monkey', [280, 590], { size: 1.35 }),
    kitten: thing('kitten', [450, 560], { size: 1.35 }),
    blanket: thing('rug', [280, 850], { size: 2.1, layer: 1, theme: 'sea' }),
    banana: thing('banana', [140, 800], { size: 1.3 }),
    fish: thing('fish', [280, 815], { size: 1.3 }),
    carrot: thing('carrot', [420, 800], { size: 1.3 }),
  },
  give({ carrot: 'bunny', banana: 'monkey', fish: 'kitten' }),
);
