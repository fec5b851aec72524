/** The little ladybird wants as many spots as her sister. */
import { count, puzzle } from '../recipes';
import { outdoors } from '../rooms';
import { thing } from '../scene';

export default puzzle(
  {
    name: '瓢虫的斑点',
    task: '画得和姐姐一样多，再点点妹妹！',
    theme: 'candy',
    backdrop: outdoors,
    ground: 360,
  },
  {
    flower: thing('plant', [470, 430], { size: 1.3, look: 1 }),
    mushroom: thing('mushroom', [90, 440], { size: 1.3 }),
    sister: thing('spottedBug', [145, 620], { size: 1.5 }),
    bug: thing('spotlessBug', [405, 640], { size: 1.5 }),
    pot: thing('paintPot', [140, 820], { size: 1.1, theme: 'moon' }),
    brush: thing('wetBrush', [280, 830], { size: 1.3, theme: 'moon' }),
  },
  count('bug', 'brush', 4),
);
