/** The puppy is four years old today, and its cake has no candles yet. */
import { count, puzzle } from '../recipes';
import { room } from '../rooms';
import { inside, thing } from '../scene';

/**
 * Asks for a number of candles on a cake, with a sign as the clue. The 4 in count must agree with
 * the drawing signFour, or the picture would tell the child a wrong number. There is a single
 * candle entry, so the same thing has to serve four times. The cake's place is given through the
 * table, so it goes along when the table is moved.
 */
export default puzzle(
  {
    name: '小狗四岁啦',
    task: '小狗几岁啦？插好蜡烛，点点蛋糕！',
    theme: 'candy',
    backdrop: room('peach', 'stars'),
    ground: 430,
  },
  {
    redBalloon: thing('balloon', [60, 250], { theme: 'berry', size: 1.2 }),
    blueBalloon: thing('balloon', [130, 200], { theme: 'sea' }),
    goldBalloon: thing('balloon', [490, 230], { theme: 'sun', size: 1.2 }),
    table: thing('table', [278, 640], { size: 2, theme: 'berry' }),
    cake: thing('birthdayCake', inside('table', 'top'), { size: 1.2 }),
    sign: thing('signFour', [475, 870], { theme: 'sea', size: 1.25 }),
    puppy: thing('puppy', [110, 870], { size: 1.55 }),
    present: thing('present', [360, 870], { theme: 'moon', size: 0.9 }),
    candle: thing('candle', [250, 870], { size: 1.7 }),
  },
  count('cake', 'candle', 4),
);
