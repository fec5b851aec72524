/** The car has lost a wheel. It must be put on before it can be screwed tight. */
import { beach } from '../places';
import { order, puzzle } from '../recipes';
import { thing } from '../scene';

export default puzzle(
  {
    name: '修好贝壳车',
    task: '先装轮子，再用扳手拧紧！',
    theme: 'sea',
    backdrop: beach,
    ground: 400,
  },
  {
    car: thing('brokenCar', [270, 620], { size: 1.45 }),
    penguin: thing('penguin', [470, 760], { size: 1.25 }),
    brush: thing('toothbrush', [90, 880], { size: 1.5 }),
    wheel: thing('wheelAlone', [190, 790], { size: 1.45 }),
    wrench: thing('wrench', [320, 880], { size: 1.6 }),
  },
  order('car', ['wheel', 'wrench'], ['wheel']),
);
