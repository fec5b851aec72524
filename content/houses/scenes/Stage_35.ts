/** The frog wants to cross the pond. The flowers on the stones show their order. */
import { pond } from '../places';
import { order, puzzle } from '../recipes';
import { thing } from '../scene';

export default puzzle(
  {
    name: '过河的石头',
    task: '数数石头上的花，从一铺起！',
    theme: 'candy',
    backdrop: pond,
    ground: 330,
  },
  {
    lotus: thing('lotusBud', [475, 440], { look: 1, size: 1.1 }),
    path: thing('steppingPath', [278, 620], { size: 1.05 }),
    frog: thing('frog', [60, 510], { size: 1.1 }),
    three: thing('stoneThree', [90, 720], { size: 1.05 }),
    one: thing('stoneOne', [440, 710], { size: 1.05 }),
    four: thing('stoneFour', [180, 830], { size: 1.05 }),
    two: thing('stoneTwo', [360, 820], { size: 1.05 }),
  },
  order('path', ['one', 'two', 'three', 'four']),
);
