/** Each crayon belongs in the cup of its own colour. */
import { puzzle, sort } from '../recipes';
import { room } from '../rooms';
import { thing } from '../scene';

export default puzzle(
  {
    name: '蜡笔回家',
    task: '送蜡笔回一样颜色的杯子！',
    theme: 'berry',
    backdrop: room('berry', 'flowers'),
    ground: 430,
  },
  {
    window: thing('bayWindow', [278, 330], { size: 1.2 }),
    lilacCup: thing('crayonCup', [110, 590], { theme: 'moon', size: 1.3 }),
    greenCup: thing('crayonCup', [278, 610], { theme: 'meadow', size: 1.3 }),
    goldCup: thing('crayonCup', [445, 590], { theme: 'sun', size: 1.3 }),
    green1: thing('colorCrayon', [60, 770], { theme: 'meadow', size: 1.25 }),
    gold1: thing('colorCrayon', [147, 800], { theme: 'sun', size: 1.25 }),
    lilac1: thing('colorCrayon', [234, 770], { theme: 'moon', size: 1.25 }),
    gold2: thing('colorCrayon', [321, 800], { theme: 'sun', size: 1.25 }),
    lilac2: thing('colorCrayon', [408, 770], { theme: 'moon', size: 1.25 }),
    green2: thing('colorCrayon', [495, 800], { theme: 'meadow', size: 1.25 }),
    kitten: thing('kitten', [278, 900], { size: 0.9 }),
  },
  sort({ lilacCup: ['lilac1', 'lilac2'], greenCup: ['green1', 'green2'], goldCup: ['gold1', 'gold2'] }),
);
