/** Three things lie in front of the theatre. Each of them shows who was there. */
import { street } from '../places';
import { give, puzzle } from '../recipes';
import { inside, thing } from '../scene';

export default puzzle(
  {
    name: '谁掉了东西',
    task: '这些线索是谁留下的？',
    theme: 'moon',
    backdrop: street,
    ground: 420,
  },
  {
    bench: thing('table', [278, 580], { theme: 'peach', size: 2.1 }),
    feather: thing('feather', inside('bench', 'top', -120), { size: 1.6 }),
    acorn: thing('chestnut', inside('bench', 'top'), { size: 1.8 }),
    honey: thing('honey', inside('bench', 'top', 120), { size: 1.45 }),
    bear: thing('bear', [100, 850], { size: 1.6 }),
    owl: thing('owl', [278, 850], { size: 1.6 }),
    squirrel: thing('squirrel', [452, 850], { size: 1.6 }),
  },
  give({ feather: 'owl', acorn: 'squirrel', honey: 'bear' }),
);
