/** The frog wants a green house, but there is only blue and yellow paint. */
import { disc, line } from '../../art/svg';
import { opens, reveals, sound } from '../deeds';
import { lesson } from '../places';
import { puzzle, work } from '../recipes';
import { thing } from '../scene';

/**
 * Spots sit on the line y 0, like the plus and the equals sign around them. The white rim adds 3
 * to the radius of 33, so the spot at -126 ends at -90, clear of the plus, which begins at -72.
 */
const spot = (x: number, fill: string) => disc(x, 0, 33, { fill, stroke: '#fff', 'stroke-width': 6 });

/**
 * The brush links the two steps: `work` names it after the pot and then brings it to the house. No
 * step names the red and violet tubes, so they only tempt. The candle in the satchel is no part of
 * the solution either; it offers stage 72.
 */
export default puzzle(
  {
    name: '绿色的小房子',
    task: '蓝色加什么变绿？调好就刷房子！',
    theme: 'sea',
    backdrop: lesson(
      'sun',
      spot(-126, '#7db4ff') +
        line('M-72,0 h32 M-56,-16 v32', '#fff', 8) +
        spot(10, '#ffdc62') +
        line('M56,-8 h26 M56,8 h26', '#fff', 8) +
        spot(126, '#93de80'),
    ),
    ground: 420,
  },
  {
    house: thing('paperHouse', [160, 660], { size: 1.3 }),
    frog: thing('frog', [330, 660], { size: 1.2 }),
    pot: thing('paintPot', [440, 690], { size: 1.2, theme: 'peach' }),
    brush: thing('wetBrush', [485, 610], { theme: 'meadow', size: 1.4 }),
    red: thing('paintTube', [75, 865], { theme: 'berry', size: 1.35 }),
    yellow: thing('paintTube', [215, 875], { theme: 'sun', size: 1.35 }),
    satchel: thing('backpack', [500, 885], {
      size: 1.1,
      steps: 2,
      tap: [opens, sound('fx_cloth'), reveals('nightCandle')],
    }),
    nightCandle: thing('candle', [490, 800], { isUnseen: true, offers: '72', tipAt: [8, -8] }),
    violet: thing('paintTube', [355, 865], { theme: 'moon', size: 1.35 }),
  },
  work('yellow', 'pot', 'brush'),
  work('brush', 'house'),
);
