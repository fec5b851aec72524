/** The star signs: a round picture of each, its animal or thing, the sky behind them. */

import { tones } from '../../kit/theme/color';
import { dice } from '../../models/shape/numbers';
import { ringOf } from '../../models/shape/ringOf';
import { figurePicture, type Sign, signPicture, signs, toneOf } from '../../signs/signs';
import { emoji } from '../items/emoji';
import { own } from '../items/own';
import { signFigures } from '../items/signFigures';
import { sticker, stuck } from '../items/sticker';
import { digits } from '../letters';
import { rimmed, star, star4 } from '../motifs';
import { FULL_SCREEN, type Picture } from '../picture';
import { starrySky } from '../scenes/starrySky';
import { box, contour, disc, down, each, path, times } from '../svg';
import { speechBubble } from './stories';

const figureOf = ({ figure }: Sign) => signFigures[figure] ?? emoji(figure);

const SIZE = 150;
const MIDDLE = SIZE / 2;

/** A night sky in the colour of the sign, in a golden ring with its days below. */
function medal(sign: Sign, index: number): string {
  const { light, main, deep, line } = toneOf(sign);
  const roll = dice(index + 3);
  const points = ringOf(6, (turn) => {
    const angle = turn + roll() * 0.7;
    const away = 34 + roll() * 16;
    return [MIDDLE + away * Math.cos(angle), MIDDLE - 5 + away * Math.sin(angle)] as const;
  });
  return (
    disc(MIDDLE, MIDDLE, 71, rimmed(tones.gold, 3)) +
    disc(MIDDLE, MIDDLE, 61, { fill: down(line, deep, main, light), stroke: '#fff', 'stroke-width': 3 }) +
    path(`M${points.join(' L')}`, contour('#fff', 1.6, { opacity: 0.7 })) +
    each(points, ([x, y]) => star4(x, y, 15)) +
    times(12, () =>
      disc(MIDDLE + (roll() - 0.5) * 96, MIDDLE + (roll() - 0.5) * 90, 1.5, { fill: '#fff', opacity: 0.8 }),
    ) +
    stuck(figureOf(sign), MIDDLE, MIDDLE - 6, 74) +
    box(MIDDLE - 54, SIZE - 32, 108, 28, 14, { fill: '#fff', stroke: line, 'stroke-width': 3 }) +
    digits(sign.days.join(' - '), MIDDLE, SIZE - 11.5, 18, { fill: line })
  );
}

export default [
  ...signs.flatMap((sign, index): Picture[] => [
    { path: signPicture(index + 1), width: SIZE, height: SIZE, draw: () => medal(sign, index) },
    sticker(figurePicture(index + 1), figureOf(sign)),
  ]),
  {
    path: 'res/ui/pnl_constellation/expert.png',
    width: 52,
    height: 52,
    draw: () => star(26, 27, 50, { fill: '#fff' }) + star(26, 27, 42, rimmed(tones.gold, 4)),
  },
  speechBubble('res/ui/pnl_constellation/bubble.png'),
  sticker('res/ui/pnl_constellation/chip.png', own('heart', 'rose'), 48),
  { path: 'res/ui/bg/stars_bg.jpg', ...FULL_SCREEN, draw: starrySky },
] satisfies Picture[];
