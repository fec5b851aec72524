/** A bear sleeps on the fairy's staff. It would rather lie in its bed. */
import { puzzle, uncover } from '../recipes';
import { room } from '../rooms';
import { thing } from '../scene';

export default puzzle(
  {
    name: '小熊快让开',
    task: '仙子的法杖被谁压住了？',
    theme: 'candy',
    backdrop: () => room('candy', 555, 903, 520, 'hearts'),
  },
  {
    window: thing('bayWindow', [150, 420]),
    lamp: thing('lamp', [480, 540]),
    bed: thing('bed', [370, 690]),
    staff: thing('strawHat', [180, 790]),
    bear: thing('teddy', [180, 800], { size: 1.7, theme: 'sun' }),
  },
  uncover('staff', { bear: 'bed' }),
);
