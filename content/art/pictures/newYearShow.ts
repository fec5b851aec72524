/** The new-year show and the quiz: how they end, their currency, and the dances of the ball. */
import { tones } from '../../kit/theme/color';
import { DANCE_ICONS, danceIcon } from '../../shows/dances';
import { emoji } from '../items/emoji';
import { sticker, stuck } from '../items/sticker';
import { letters } from '../letters';
import { heart, star4 } from '../motifs';
import type { Picture } from '../picture';
import { each, line, moved, oval, path } from '../svg';
import { newBadge } from './flags';

const FOLDER = 'res/ui/pnl_fashion_show3';
const ENDING = { width: 440, height: 330 };

const won = () =>
  each(
    [
      [64, 96, 30],
      [372, 84, 34],
      [96, 214, 20],
      [352, 210, 22],
    ],
    ([x, y, size]) => star4(x, y, size, '#fff8d8'),
  ) +
  stuck(emoji('bouquet'), 112, 150, 72, -16) +
  stuck(emoji('bouquet'), 330, 150, 72, 16) +
  stuck(emoji('trophy'), 220, 112, 172) +
  heart(220, 84, 40, { fill: tones.rose.main, stroke: '#fff', 'stroke-width': 4 }) +
  letters('胜 利', 220, 292, 96, tones.gold);

/** A little cloud sheds two tears, and the sun is already looking out from behind it. */
const lost = () =>
  stuck(emoji('sun-with-face'), 286, 100, 116) +
  moved(
    196,
    136,
    stuck(
      () =>
        path('M-86,44 A40,40 0 0 1 -78,-34 A52,52 0 0 1 18,-58 A44,44 0 0 1 84,-14 A32,32 0 0 1 78,44Z', {
          fill: '#eef0ff',
        }),
      0,
      0,
      100,
    ),
    each([-24, 24], (x) => oval(x, -2, 6, 8, { fill: '#7a62b0' }) + oval(x * 1.6, 14, 9, 5, { fill: '#ffb6cf' })),
    line('M-10,16 Q0,8 10,16', '#7a62b0', 4),
    each([-38, 38], (x) => path(`M${x},20 q8,12 0,18 q-8,-6 0,-18Z`, { fill: tones.sky.main })),
  ) +
  letters('再接再厉', 220, 288, 74, tones.sky);

const QUIZ = 'res/ui/pnl_fashion_show4';

export default [
  newBadge(`${FOLDER}/new.png`),
  sticker(`${QUIZ}/right.png`, emoji('check-mark-button'), 64),
  sticker(`${QUIZ}/wrong.png`, emoji('cross-mark'), 64),
  { path: `${FOLDER}/art_won.png`, ...ENDING, draw: won },
  { path: `${FOLDER}/art_lost.png`, ...ENDING, draw: lost },
  ...Object.entries(DANCE_ICONS).map(([name, icon]) => sticker(danceIcon(name), emoji(icon))),
] satisfies Picture[];
