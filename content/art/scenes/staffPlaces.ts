/** Where two staves are won: a reading room on a rainy day, and a garden under the stars. */
import { type Tone, tones } from '../../kit/theme/color';
import { dice, pick } from '../../models/shape/numbers';
import { flower, pale, star4 } from '../motifs';
import { backdrop, H, MIDDLE, W } from '../picture';
import { blur, box, contour, disc, down, each, group, line, oval, path, round, times } from '../svg';
import { stripes } from './furniture';
import { bush, cloud, flowerBank, sparkles } from './nature';

const { gold, lilac, mint, peach, pink, rose, sky } = tones;
const SPINES: readonly Tone[] = [pink, sky, gold, lilac, mint, rose, peach];

/** A shelf full of books, some of which lean on each other. */
function shelf(x: number, y: number, width: number, seed: number): string {
  const roll = dice(seed);
  const books: string[] = [];
  let at = x + 12;
  while (at < x + width - 30) {
    const thick = 16 + roll() * 16;
    const tall = 74 + roll() * 34;
    const tone = pick(SPINES, roll);
    const lean = roll() > 0.84 ? 9 : 0;
    books.push(
      group(
        { transform: `rotate(${lean} ${at} ${y})` },
        box(at, y - tall, thick, tall, 4, { fill: pale(tone), stroke: '#fff', 'stroke-width': 1.5 }),
        box(at + 3, y - tall + 12, thick - 6, 5, 2, { fill: '#fff', opacity: 0.7 }),
        box(at + 3, y - 22, thick - 6, 5, 2, { fill: gold.light }),
      ),
    );
    at += thick + 3 + lean * 1.6;
  }
  return (
    books.join('') + box(x, y, width, 15, 5, { fill: down('#fff6ec', '#f4cfc0'), stroke: '#fff', 'stroke-width': 2 })
  );
}
const bookcase = (x: number, seed: number) =>
  box(x, 150, 214, 800, 18, { fill: down('#f7dfe6', '#e8c0dc'), stroke: '#fff', 'stroke-width': 5 }) +
  times(5, (i) => shelf(x + 12, 312 + i * 146, 190, seed + i * 7));

export function readingRoom(): string {
  const roll = dice(5);
  const glass = `M${MIDDLE - 190},860 V430 a190,250 0 0 1 380,0 V860Z`;
  return (
    backdrop('#c9b8f4', '#e4cdf4', '#fbdfe8') +
    stripes(90, H, { fill: '#fff', opacity: 0.16 }) +
    path(glass, { fill: down('#6f8fe0', '#9cc4f4', '#d8f0fa'), stroke: '#fff', 'stroke-width': 18 }) +
    cloud(MIDDLE - 70, 360, 90, 0.75) +
    cloud(MIDDLE + 90, 440, 84, 0.7) +
    times(46, () => {
      const x = MIDDLE - 165 + roll() * 330;
      const y = 420 + roll() * 420;
      return line(`M${x},${y} l-5,26`, '#fff', 3, { opacity: 0.6 });
    }) +
    bush(MIDDLE - 110, 838, 70) +
    bush(MIDDLE + 100, 836, 80) +
    line(glass, gold.main, 4) +
    path(`M${MIDDLE},182 V860 M${MIDDLE - 190},620 H${MIDDLE + 190}`, { stroke: '#fff', 'stroke-width': 10 }) +
    oval(MIDDLE, 620, 330, 380, { fill: round(['#fffef0/.8', '#fff4fa/.3', '#fff/0']) }) +
    bookcase(-16, 11) +
    bookcase(W - 198, 47) +
    box(0, 880, W, H - 880, 0, { fill: down('#e9c6dc', '#cfa4d8') }) +
    oval(MIDDLE, 958, 340, 84, { fill: round(['#fff6fb', '#ffd2e6', '#f7a8cf']), stroke: '#fff', 'stroke-width': 6 }) +
    oval(MIDDLE, 958, 270, 62, contour('#fff', 5, { 'stroke-dasharray': '4 16', 'stroke-linecap': 'round' })) +
    each(
      [
        [112, 930, sky],
        [150, 922, gold],
        [650, 930, pink],
      ],
      ([x, y, tone]) => box(x - 46, y - 16, 92, 18, 5, { fill: pale(tone), stroke: '#fff', 'stroke-width': 2 }),
    ) +
    sparkles(17, 26, W, 860, 60)
  );
}

export function starGarden(): string {
  const roll = dice(29);
  return (
    backdrop('#38309c', '#5a48c0', '#8a68d8', '#c490e4', '#f4b8dc') +
    times(90, () => star4(roll() * W, roll() * 760, 5 + roll() * 14, '#fff', 0.35 + roll() * 0.6)) +
    disc(MIDDLE, 430, 330, { fill: round(['#fff8d8/.9', '#ffe9f4/.45', '#d8b8ff/0']) }) +
    disc(MIDDLE, 430, 176, { fill: round(['#fffdf0', '#fff0c4', '#ffdf9c']) }) +
    group({ filter: blur(2), opacity: 0.6 }, cloud(160, 560, 130), cloud(620, 520, 120)) +
    path(`M0,850 Q${MIDDLE},740 ${W},850 V${H} H0Z`, { fill: down('#9a84e4', '#7c64cc') }) +
    path(`M0,920 Q${MIDDLE},830 ${W},920 V${H} H0Z`, { fill: down('#b8a0f0', '#8c70d8') }) +
    times(14, (i) =>
      flower(30 + i * 54 + roll() * 20, 890 + roll() * 60, 30 + roll() * 22, i * 40, [pink, lilac, undefined][i % 3]),
    ) +
    flowerBank(13, -10, 170, 1120, 70) +
    flowerBank(19, 600, W + 10, 1120, 70) +
    sparkles(37, 30, W, 1000, 60)
  );
}
