/** The fate test and its hall: the garden at dusk, the bottles, the balls, and the glass around the fairy. */
import { bottlePicture, qualities, toneOf } from '../../fate/qualities';
import { type Tone, tones } from '../../kit/theme/color';
import { TURN } from '../../models/shape/numbers';
import { figureInLight, jigsaw } from '../jigsaw';
import { edged, eyeLights, heart, pale, star, star4 } from '../motifs';
import { FULL_SCREEN, type Picture } from '../picture';
import { fateGarden } from '../scenes/fateGarden';
import { at, box, disc, down, each, line, moved, oval, path, ring, round } from '../svg';

const FOLDER = 'res/ui/pnl_role_test';
const { gold, lilac, pink, sky } = tones;

// The bottles.

const BOTTLE = { width: 112, height: 144 };
const GLASS = 'M-15,-46 V-26 C-44,-18 -50,10 -50,26 C-50,54 -32,66 0,66 C32,66 50,54 50,26 C50,10 44,-18 15,-26 V-46Z';
const LIQUID = 'M-46,10 C-28,0 -12,18 6,8 C22,0 34,10 46,8 C50,44 34,61 0,61 C-34,61 -50,44 -46,10Z';

function bottle(color: number): string {
  const { light, main, deep, line: edge } = toneOf(color);
  const { sign } = qualities[color]!;
  return moved(
    BOTTLE.width / 2,
    74,
    path(GLASS, { fill: down('#ffffff/.85', `${light}/.8`), stroke: '#fff', 'stroke-width': 9 }),
    path(LIQUID, { fill: down(light, main, deep) }),
    line(GLASS, edge, 4),
    // The neck with its ribbon, and the cork.
    box(-19, -31, 38, 9, 4, { fill: down(light, main), stroke: edge, 'stroke-width': 3 }),
    path('M-13,-46 L-11,-64 C-6,-68 6,-68 11,-64 L13,-46Z', {
      fill: down('#ffe9c4', '#eebd84'),
      stroke: '#a9632b',
      'stroke-width': 3.5,
      'stroke-linejoin': 'round',
    }),
    at(
      0,
      28,
      0.46,
      0,
      path(sign, { fill: '#fff', stroke: '#fff', 'stroke-width': 18, 'stroke-linejoin': 'round' }),
      path(sign, { fill: down(light, main), stroke: edge, 'stroke-width': 7, 'stroke-linejoin': 'round' }),
    ),
    eyeLights(-30, 2, 26),
    line('M40,18 C42,34 36,46 28,52', '#fff', 5, { opacity: 0.8 }),
  );
}

// The glass in front of the fairy.

const GLASS_SIZE = 330;
const middle = GLASS_SIZE / 2;
const glass = () =>
  disc(middle, middle, 152, {
    fill: round(['#ffffff/0', '#ffffff/0', '#ffffff/.06', '#ffe6fa/.55']),
    stroke: '#fff',
    'stroke-width': 4,
  }) +
  path('M48,128 C60,80 96,50 138,40 C104,62 80,92 70,134 C66,146 46,142 48,128Z', { fill: '#fff', opacity: 0.75 }) +
  oval(60, 168, 8, 12, { fill: '#fff', opacity: 0.75 }) +
  line('M286,196 C276,240 246,272 206,286', '#fff', 9, { opacity: 0.55 });

/** The bubble for the fairy's words in the hall; she stands on the left. */
const BUBBLE = { width: 252, height: 124 };
const bubble = () =>
  path(
    'M50,5 H220 A26,26 0 0 1 246,31 V91 A26,26 0 0 1 220,117 H50 A26,26 0 0 1 24,91 V82 L5,70 L24,56 V31 A26,26 0 0 1 50,5Z',
    { fill: down('#ffffff', '#fff1fa'), stroke: pink.deep, 'stroke-width': 4, 'stroke-linejoin': 'round' },
  );

// The three balls of the hall, each on its cushion.

const ORB = { width: 232, height: 250 };
const inside = {
  /** The five qualities dance round a heart. */
  fate: () =>
    each(qualities, ({ sign }, i) => {
      const angle = (i / 5) * TURN - Math.PI / 2;
      const { light, main, line } = toneOf(i);
      return at(
        Math.cos(angle) * 56,
        Math.sin(angle) * 56,
        0.34,
        0,
        path(sign, { fill: down(light, main), stroke: line, 'stroke-width': 8 }),
      );
    }) + heart(0, 2, 58, { fill: down('#fff', pink.light), stroke: pink.deep, 'stroke-width': 7 }),
  /** A sign of stars, joined by lines. */
  stars: () => {
    const places = [
      [-58, -16, 26],
      [-26, -50, 20],
      [14, -30, 30],
      [52, -46, 22],
      [38, 14, 24],
      [-8, 44, 30],
    ] as const;
    return (
      line(`M${places.map(([x, y]) => `${x},${y}`).join(' L')}`, '#fff', 4, { opacity: 0.85 }) +
      each(places, ([x, y, size]) => star(x, y, size, { fill: pale(gold), stroke: gold.line, 'stroke-width': 9 }))
    );
  },
  /** A moon that sleeps on a cloud. */
  dream: () =>
    path('M20,-62 A58,58 0 1 0 52,34 A50,50 0 0 1 20,-62Z', {
      fill: down('#fffbe0', gold.light, gold.main),
      stroke: gold.line,
      'stroke-width': 4,
    }) +
    line('M-34,-2 q8,8 16,0 M-22,18 q8,6 14,-2', gold.line, 4) +
    each(
      [
        [-50, 56, 22],
        [-18, 48, 28],
        [20, 54, 26],
        [50, 60, 18],
      ],
      ([x, y, size]) => oval(x, y, size, size * 0.8, { fill: '#fff' }),
    ) +
    star4(56, -34, 30) +
    star4(70, 6, 18),
};

const orb = (name: keyof typeof inside, colors: readonly string[], { light, main, deep, line }: Tone): Picture => ({
  path: `${FOLDER}/orb_${name}.png`,
  ...ORB,
  draw: () =>
    moved(
      ORB.width / 2,
      112,
      path('M-84,92 C-60,66 60,66 84,92 C104,108 100,132 78,130 C40,138 -40,138 -78,130 C-100,132 -104,108 -84,92Z', {
        fill: down(light, main, deep),
        stroke: line,
        'stroke-width': 4,
      }),
      each([-86, 86], (x) => disc(x, 118, 11, { fill: down(gold.light, gold.deep), ...edged(gold, 3) })),
      disc(0, 0, 104, { fill: down(...colors), stroke: '#fff', 'stroke-width': 7 }),
      ring(0, 0, 104, line, 2.5),
      at(0, 2, 1.02, 0, inside[name]()),
      disc(0, 0, 98, { fill: round(['#ffffff/0', '#ffffff/0', '#ffffff/.45']) }),
      eyeLights(-52, -58, 56),
    ),
});

export default [
  ...qualities.map((_, color): Picture => ({ path: bottlePicture(color), ...BOTTLE, draw: () => bottle(color) })),
  { path: `${FOLDER}/glass.png`, width: GLASS_SIZE, height: GLASS_SIZE, draw: glass },
  { path: `${FOLDER}/bubble.png`, ...BUBBLE, draw: bubble },
  orb('fate', ['#ff9ccb', '#ffc3e0', '#fff0f6'], pink),
  orb('stars', ['#5f6fe0', '#8fa6ff', '#d6e4ff'], sky),
  orb('dream', ['#7d62d8', '#b79af8', '#f3d9ff'], lilac),
  ...jigsaw('res/icon_role_test', 4, figureInLight('content/taken/res/icon/suitPosed/64.png', 280 / 400)),
  { path: 'res/ui/bg/fate_bg.jpg', ...FULL_SCREEN, isSoft: true, draw: fateGarden },
] satisfies Picture[];
