/** Morning, noon, evening and night hang on a line. */
import { sunTemple } from '../kingdoms';
import { order, puzzle } from '../recipes';
import { thing } from '../scene';

export default puzzle(
  {
    name: '太阳走过的路',
    task: '从日出开始，把画挂好吧！',
    theme: 'berry',
    backdrop: sunTemple,
    ground: 420,
  },
  {
    line: thing('dayLine', [278, 570], { size: 1.05 }),
    sleeper: thing('sleepyOwl', [278, 700], { size: 1.1 }),
    noon: thing('cardNoon', [80, 810], { size: 1.05 }),
    night: thing('cardNight', [205, 855], { size: 1.05 }),
    dawn: thing('cardDawn', [350, 855], { size: 1.05 }),
    dusk: thing('cardDusk', [475, 810], { size: 1.05 }),
  },
  order('line', ['dawn', 'noon', 'dusk', 'night']),
);
