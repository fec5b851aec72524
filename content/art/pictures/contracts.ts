/** The wheel of the first contract, with a petal for each of seven dolls: "res/ui/pnl_contract_init". */
import { mix, type Tone, tones } from '../../kit/theme/color';
import { DOLL_TONES, WHEEL_ORDER } from '../../ui/collect/wheel';
import { letters } from '../letters';
import { bow, edged, flower, heart, pale, rimmed, softShadow, star, star4 } from '../motifs';
import type { Picture } from '../picture';
import { sparkles } from '../scenes/nature';
import { at, blur, contour, disc, down, group, line, path, round, times } from '../svg';

const picture = (name: string, width: number, height: number, draw: () => string): Picture => ({
  path: `res/ui/pnl_contract_init/${name}`,
  width,
  height,
  draw,
});

const SECTOR = 360 / WHEEL_ORDER.length;
/** A little larger than the widest and the tallest screen. */
const BACKGROUND = { width: 778, height: 1288 };

/** Seven broad rays, each in the colour of its doll, with the doll's flowers where the picture is enlarged. */
function background(): string {
  const { width, height } = BACKGROUND;
  const ray = ({ light, main }: Tone, angle: number) =>
    at(
      width / 2,
      height / 2,
      1,
      angle,
      path('M0,0 L-420,-860 H420Z', { fill: down(mix(main, light, 0.55), light, '#fff') }),
      path('M0,0 L-130,-860 H130Z', { fill: '#fff', opacity: 0.13 }),
      times(7, (index) =>
        heart((index % 2 ? 1 : -1) * (26 + index * 11), -300 - index * 62, 15 + index * 3, {
          fill: '#fff',
          opacity: 0.3,
        }),
      ),
    );
  const rays = WHEEL_ORDER.map((doll, index) => ray(DOLL_TONES[doll]!, index * SECTOR));
  // The title covers the place of the first one.
  const flowers = [1, 2, 3, 4, 5, 6].map((index) =>
    at(width / 2, height / 2, 1, index * SECTOR, flower(0, -338, 84, index * 20)),
  );
  return [
    // The rays start beyond the first one's edge, so that none ends with a straight line.
    ...rays,
    disc(width / 2, height / 2, 430, { fill: round(['#fffdf4', '#fff3fb/.85', '#fff/.35', '#fff/0']) }),
    group({ opacity: 0.85 }, ...flowers),
    sparkles(5, 60, width, height),
  ].join('');
}

const PETAL =
  'M95,246 C74,246 62,206 40,154 C16,98 20,40 60,18 C80,7 110,7 130,18 C170,40 174,98 150,154 C128,206 116,246 95,246Z';
const petal = ({ light, main, deep, line }: Tone) =>
  path(PETAL, { fill: '#5d3a90', opacity: 0.25, filter: blur(4), transform: 'translate(0 5)' }) +
  path(PETAL, { fill: round(['#fff', light, main], 0.5, 0.42, 0.62), stroke: line, 'stroke-width': 7 }) +
  path(PETAL, contour('#fff', 4)) +
  heart(95, 28, 18, { fill: deep });

/**
 * Covers the petal of the chosen doll. Red stands out from all seven colours, and a star looks right from any
 * direction.
 */
const highlight = () =>
  line(PETAL, '#fff', 24, { filter: blur(4) }) +
  path(PETAL, {
    fill: round(['#fff', '#fffbe0/.9', '#fff3b0/.75'], 0.5, 0.42, 0.62),
    stroke: '#fff',
    'stroke-width': 18,
  }) +
  line(PETAL, tones.rose.main, 9) +
  star(95, 34, 50, { fill: pale(tones.gold), ...edged(tones.gold, 4) });

const medal = () =>
  disc(65, 69, 58, softShadow(0.3, 4, '#5d3a90')) +
  disc(65, 65, 58, rimmed(tones.gold, 3)) +
  disc(65, 65, 45, { fill: down('#fff', '#fff0f8'), stroke: tones.gold.deep, 'stroke-width': 2 }) +
  heart(65, 66, 54, rimmed(tones.pink, 3)) +
  star4(52, 54, 20);

const title = () =>
  bow(250, 30, 62, tones.rose) +
  letters('选一个娃娃吧', 250, 104, 68, tones.pink) +
  star4(24, 62, 30) +
  star4(478, 56, 34);

export default [
  picture('bg.jpg', BACKGROUND.width, BACKGROUND.height, background),
  ...Object.entries(DOLL_TONES).map(([doll, tone]) => picture(`petal_${doll}.png`, 190, 252, () => petal(tone))),
  picture('petal_light.png', 190, 252, highlight),
  picture('circle.png', 130, 134, medal),
  picture('title.png', 500, 132, title),
] satisfies Picture[];
