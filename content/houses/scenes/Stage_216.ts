/** The player hangs up one light for each fish that wants to see. */
import { seabed } from '../places';
import { count, puzzle } from '../recipes';
import { thing } from '../scene';

export default puzzle(
  {
    name: '点亮珊瑚树',
    task: '一条鱼一盏灯，挂好再点珊瑚树！',
    theme: 'peach',
    backdrop: seabed,
    ground: 420,
  },
  {
    fish1: thing('goldfish', [90, 330], { size: 1.25 }),
    fish2: thing('puffer', [250, 200], { size: 1.15 }),
    fish3: thing('goldfish', [440, 170], { size: 1.25 }),
    fish4: thing('puffer', [490, 370], { size: 1.15 }),
    coral: thing('coralLamp', [278, 700], { size: 1.5 }),
    lamp: thing('bulb', [278, 875], { size: 1.9 }),
  },
  count('coral', 'lamp', 4),
);
