/** A rainbow has fallen into the sea, and the turtle wants to slide on it. */
import { beach } from '../places';
import { assemble, puzzle } from '../recipes';
import { thing } from '../scene';

export default puzzle(
  {
    name: '拼一道彩虹',
    task: '拼好彩虹，小海龟就有滑梯啦！',
    theme: 'sea',
    backdrop: beach,
    ground: 420,
  },
  {
    frame: thing('rainbowFrame', [278, 400]),
    turtle: thing('turtle', [278, 415], { size: 1.15 }),
    green: thing('greenBow', [140, 555]),
    red: thing('redBow', [220, 898]),
    blue: thing('blueBow', [420, 570]),
    gold: thing('goldBow', [330, 730]),
  },
  assemble('frame', { red: 'red', gold: 'gold', green: 'green', blue: 'blue' }),
);
