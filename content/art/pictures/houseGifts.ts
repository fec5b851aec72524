/** The merging machine, the gift box and the drawing board of the houses. */
import { pictureOf } from '../../houses/playthings/all';
import { finished } from '../../houses/playthings/finish';
import { type Tone, tones } from '../../kit/theme/color';
import { bow, edged, heart, pale, rimmed, shaded, star, star4 } from '../motifs';
import type { Picture } from '../picture';
import { at, box, disc, down, each, line, moved, path, ring, scaled, times } from '../svg';

const { gold, pink, pearl, lilac, rose } = tones;
const FOLDER = 'res/ui/pnl_house_gifts';

/** The machine in the size for a dialog. */
const SCALE = 1.35;
const small = pictureOf('mergingMachine', 'sea', 0);
const machine: Picture = {
  path: `${FOLDER}/machine.png`,
  width: Math.ceil(small.width * SCALE),
  height: Math.ceil(small.height * SCALE),
  draw: () => scaled(SCALE, small.draw()),
};

/** One piece of the gift box, 260 wide. */
const piece = (file: string, height: number, draw: () => string): Picture => ({
  path: `${FOLDER}/${file}.png`,
  width: 290,
  height,
  draw: () => moved(145, 0, finished(draw())),
});
const edge = edged(pink, 3);

const boxBody = () =>
  path('M-116,16 H116 L104,196 C104,206 -104,206 -104,196Z', { fill: shaded(pink), ...edge }) +
  path('M-116,16 H116 L113,58 H-113Z', { fill: pink.deep, opacity: 0.45 }) +
  path('M-24,16 H24 L22,202 H-22Z', rimmed(gold, 2.5)) +
  each(
    [
      [-74, 96],
      [74, 96],
      [-66, 158],
      [66, 158],
    ],
    ([x, y]) => heart(x, y, 36, { fill: '#fff', opacity: 0.85 }),
  ) +
  box(-98, 66, 10, 110, 5, { fill: '#fff', opacity: 0.4 });

const boxLid = () =>
  box(-130, 62, 260, 46, 14, { fill: shaded(pink), ...edge }) +
  box(-26, 62, 52, 46, 0, rimmed(gold, 2.5)) +
  box(-116, 68, 84, 8, 4, { fill: '#fff', opacity: 0.6 }) +
  bow(0, 42, 112, gold);

/** Stamped onto a finished quest. */
const stamp = () =>
  disc(0, 0, 82, { fill: '#fff8fb', stroke: rose.main, 'stroke-width': 9 }) +
  ring(0, 0, 66, rose.main, 4, { 'stroke-dasharray': '9 7' }) +
  line('M-36,2 L-10,28 L38,-26', rose.main, 17) +
  each(
    [
      [-44, -44],
      [44, 46],
    ],
    ([x, y]) => star(x, y, 26, { fill: gold.main, ...edged(gold, 6) }),
  );

const crayon = (tone: Tone) =>
  path('M-19,-20 L-7,-50 H7 L19,-20Z', { fill: pale(tone), stroke: tone.line, 'stroke-width': 3 }) +
  box(-21, -22, 42, 76, 9, rimmed(tone, 3)) +
  box(-21, -4, 42, 36, 0, { fill: '#fff', opacity: 0.85 }) +
  heart(0, 15, 22, { fill: tone.main }) +
  box(-13, -16, 7, 60, 3, { fill: '#fff', opacity: 0.45 });
const ofPaint = (main: string, light: string, deep: string, line: string) => ({ main, light, deep, line });
/** The colours with which the board actually draws. */
const crayons = {
  red: ofPaint('#ff0000', '#ff8080', '#d60000', '#8f0f22'),
  yellow: ofPaint('#ffe600', '#fff9a0', '#f0c400', '#96700c'),
  green: ofPaint('#12e012', '#9cf59c', '#0fb40f', '#0d6b26'),
  blue: ofPaint('#2a3cff', '#9aa8ff', '#0a18e0', '#141a86'),
  purple: ofPaint('#ff1fff', '#ffa6ff', '#d40ad4', '#7d1383'),
};

export default [
  machine,
  piece('box', 216, boxBody),
  piece('lid', 122, boxLid),
  { path: `${FOLDER}/stamp.png`, width: 190, height: 190, draw: () => at(95, 95, 1, -14, stamp()) },
  ...Object.entries(crayons).map(([name, tone]) => ({
    path: `${FOLDER}/crayon_${name}.png`,
    width: 64,
    height: 120,
    draw: () => moved(32, 60, finished(crayon(tone))),
  })),
  {
    path: `${FOLDER}/easel.png`,
    width: 460,
    height: 600,
    draw: () =>
      box(10, 10, 440, 580, 34, { fill: down('#ffe3c2', '#f7c795', '#e8a86f'), stroke: '#a5653f', 'stroke-width': 4 }) +
      box(30, 30, 400, 540, 18, { fill: '#ffffff', stroke: '#c98d62', 'stroke-width': 3 }) +
      each(
        [
          [30, 30],
          [430, 30],
          [30, 570],
          [430, 570],
        ],
        ([x, y]) => star(x, y, 44, { fill: gold.main, ...edged(gold, 6) }),
      ) +
      times(6, (i) => star4(80 + i * 60, 20, 14, '#fff', 0.8)),
  },
  {
    path: `${FOLDER}/sparks.png`,
    width: 240,
    height: 130,
    draw: () =>
      each(
        [
          [40, 80, 34],
          [90, 34, 46],
          [150, 70, 30],
          [196, 30, 40],
          [120, 100, 22],
        ],
        ([x, y, size]) => star4(x, y, size, '#fff3a8'),
      ) +
      disc(64, 30, 9, { fill: pearl.light, opacity: 0.9 }) +
      disc(176, 100, 12, { fill: lilac.light, opacity: 0.9 }),
  },
] satisfies Picture[];
