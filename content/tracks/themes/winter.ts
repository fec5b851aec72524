/** A village in the snow, on a clear morning. */
import { heart, star4 } from '../../art/motifs';
import { castle, cloud } from '../../art/scenes/nature';
import { box, down, oval, path, times } from '../../art/svg';
import { tones } from '../../kit/theme/color';
import { seeded } from '../../models/shape/numbers';
import { v } from '../../models/shape/vectors';
import { inPairs, type Look, type Piece, placed, repeated } from '../../rooms/build/piece';
import { ball, lathe, rectangle, roundBox, tube } from '../../rooms/build/shapes';
import { LONG, RAMP } from '../course';
import { STRETCH, type Theme } from '../theme';
import { fade, ground, ice, look, sky } from './land';
import { prizes } from './prizes';

const snow = look('#fbf8ff');
const wood = look('#c98f78');
const gold = look('#ffd25c', { glow: 0.5 });
const fine = { detail: 1.3 };

const candyStripes = (w: number, h: number) =>
  box(0, 0, w, h, 0, { fill: '#fff' }) +
  times(14, (i) =>
    path(`M${-w},${(i * h) / 9} l${w * 3},${-h / 4} v${h / 18} l${-w * 3},${h / 4}Z`, { fill: '#ff7aa8' }),
  );
const cane = (height: number): Piece[] => [
  tube({ paint: candyStripes, ...fine }, (t) => v(0, height * (1 - t), 0), 0.07, { rings: 2, sides: 8 }),
  ...placed({ y: height + 0.04 }, ball(gold, 0.1, undefined, undefined, 8)),
];

function pine(tone: string): Piece[] {
  const needles = look((w, h) => box(0, 0, w, h, 0, { fill: down('#ffffff', '#f2f4ff', tone) }), { detail: 0.4 });
  const skirts = [
    [0.95, 0.5, 1.3],
    [0.74, 1.15, 1.1],
    [0.5, 1.75, 0.95],
  ] as const;
  return [
    tube(wood, (t) => v(0, 0.6 * (1 - t), 0), 0.13, { rings: 1, sides: 6 }),
    ...skirts.flatMap(([radius, y, height]) =>
      placed(
        { y },
        lathe(
          needles,
          [
            [0.01, height],
            [radius * 0.55, height * 0.4],
            [radius, 0],
            [radius * 0.5, 0.08],
          ],
          10,
        ),
      ),
    ),
  ];
}

const low: Piece[] = [
  ...placed({ y: 0.2 }, ball(look('#f4efff', fine), 0.58, 0.3, 0.24, 14)),
  ...[-0.4, 0, 0.4].flatMap((x) => placed({ x, y: 0.42, z: 0.02 }, ball(snow, 0.2, 0.12, 0.17, 10))),
];
const rail: Piece[] = [
  ...placed(
    { y: 0.34, x: 0 },
    roundBox(look(candyStripesWide, fine), [4.3, 0.16, 0.12], 0.04, { back: null, bottom: null }),
  ),
  ...[-2.05, -0.67, 0.67, 2.05].flatMap((x) => placed({ x }, cane(0.42))),
];
function candyStripesWide(w: number, h: number): string {
  return (
    box(0, 0, w, h, 0, { fill: '#fff' }) +
    times(22, (i) => path(`M${(i * w) / 22},0 h${w / 44} l${-h / 2},${h} h${-w / 44}Z`, { fill: '#ff7aa8' }))
  );
}
const cloth = (w: number, h: number) =>
  box(0, 0, w, h, 0, { fill: down('#c9b6ff', '#a98cf5') }) +
  times(Math.round(w / 40), (i) => heart((i + 0.5) * 40, h * 0.45, 26, { fill: '#fff' })) +
  box(0, h * 0.86, w, h * 0.14, 0, { fill: '#ffe08a' });
const banner = (width: number): Piece[] => [
  ...placed({ y: 1.2 }, roundBox(look(cloth, fine), [width, 0.75, 0.06], 0.02, { back: null })),
  ...placed({ y: 1.93 }, roundBox(snow, [width + 0.1, 0.14, 0.2], 0.06, { back: null })),
];
const high = [...banner(1.1), ...[-0.58, 0.58].flatMap((x) => placed({ x }, cane(2.05)))];
const arch = [...banner(4.2), ...[-2.15, 2.15].flatMap((x) => placed({ x }, cane(2.05)))];

const wall: Piece[] = [
  ...roundBox(
    look(
      (w, h) =>
        box(0, 0, w, h, 0, { fill: down('#dff1ff', '#a9cdfb') }) +
        times(8, (i) =>
          box(
            (i % 2) * w * 0.5 + 3 - (Math.floor(i / 2) % 2) * w * 0.25,
            (Math.floor(i / 2) * h) / 4 + 3,
            w * 0.5 - 6,
            h / 4 - 6,
            5,
            { fill: '#fff', opacity: 0.4 },
          ),
        ),
      fine,
    ),
    [1.12, 1.5, 0.34],
    0.08,
    { back: null, bottom: null },
  ),
  ...[-0.36, 0, 0.36].flatMap((x) => placed({ x, y: 1.5 }, ball(snow, 0.24, 0.14, 0.2, 10))),
];
const face = (w: number, h: number) =>
  box(0, 0, w, h, 0, { fill: '#fff' }) +
  [-1, 1].map((side) => oval(w / 2 + side * w * 0.06, h * 0.42, w * 0.014, h * 0.05, { fill: '#5d3a70' })).join('') +
  [-1, 1].map((side) => oval(w / 2 + side * w * 0.1, h * 0.54, w * 0.026, h * 0.035, { fill: '#ffb3cf' })).join('');
const fragile: Piece[] = [
  ...placed({ y: 0.42 }, ball(look('#ffffff', fine), 0.5, 0.46, 0.46, 14)),
  ...placed({ y: 1.06 }, ball(look(face, fine), 0.34, undefined, undefined, 14)),
  ...placed(
    { y: 1.04, z: 0.36, lean: 90 },
    lathe(
      look('#ff9d4d'),
      [
        [0.001, 0.16],
        [0.045, 0],
      ],
      6,
    ),
  ),
  ...placed(
    { y: 0.78 },
    lathe(
      look('#ff7aa8'),
      [
        [0.26, 0.12],
        [0.33, 0.06],
        [0.26, 0],
      ],
      12,
    ),
  ),
  ...placed(
    { y: 1.34 },
    lathe(
      look('#a98cf5'),
      [
        [0.001, 0.3],
        [0.2, 0.28],
        [0.2, 0.04],
        [0.32, 0.02],
        [0.3, 0],
      ],
      12,
    ),
  ),
];
const ramp: Piece[] = [
  ...placed(
    { lean: -90 + 32, z: 0.05 },
    rectangle(
      look(
        (w, h) =>
          box(0, 0, w, h, 0, { fill: down('#ff9cc8', '#ffd6e8') }) +
          times(3, (i) =>
            path(
              `M${w * 0.2},${h * (0.4 + i * 0.25)} L${w / 2},${h * (0.2 + i * 0.25)} L${w * 0.8},${h * (0.4 + i * 0.25)}`,
              {
                fill: 'none',
                stroke: '#fff',
                'stroke-width': 10,
                'stroke-linejoin': 'round',
                'stroke-linecap': 'round',
              },
            ),
          ),
        fine,
      ),
      1.16,
      Math.hypot(RAMP, 0.7),
    ),
  ),
];
const long: Piece[] = placed({ z: -LONG / 2 }, [
  ...roundBox(look(fade('#ffffff', '#d9e6ff'), { detail: 0.7 }), [1.12, 0.95, LONG], 0.16, {
    back: null,
    bottom: null,
  }),
  ...repeated(
    [-1.8, -0.6, 0.6, 1.8].map((z) => ({ z, y: 0.9 })),
    ball(snow, 0.4, 0.16, 0.5, 10),
  ),
]);

function cottage(wall: string, roof: Look): Piece[] {
  const front = (w: number, h: number) =>
    box(0, 0, w, h, 0, { fill: wall }) +
    [0.24, 0.76]
      .map((x) => box(w * x - 18, h * 0.34, 36, 44, 16, { fill: '#ffe9a0', stroke: '#fff', 'stroke-width': 7 }))
      .join('') +
    box(w / 2 - 20, h * 0.42, 40, h, 18, { fill: '#b06a8a', stroke: '#fff', 'stroke-width': 6 });
  return [
    ...roundBox(look(front, { detail: 0.5 }), [2.4, 1.6, 2], 0.06, { back: null, bottom: null, top: null }),
    ...[-1, 1].flatMap((side) =>
      placed({ x: side * 0.68, y: 2.05, tilt: side * -42 }, roundBox(roof, [2.1, 0.26, 2.4], 0.12, { back: null })),
    ),
    ...placed(
      { x: 0.7, y: 2.1, z: -0.3 },
      roundBox(look('#e7a3a8'), [0.34, 1, 0.34], 0.05, { back: null, bottom: null }),
    ),
  ];
}

function sides(seed: number): Piece[] {
  const roll = seeded(seed);
  const beside = (near: number, far: number) => {
    const side = roll() < 0.5 ? -1 : 1;
    return { x: side * (near + roll() * (far - near)), z: -roll() * STRETCH, y: 0.45, turn: roll() * 360 };
  };
  const pines = (tone: string, count: number) =>
    repeated(
      Array.from({ length: count }, () => ({ ...beside(4.4, 13), scale: 0.8 + roll() * 0.9 })),
      pine(tone),
    );
  return [
    ...ice({ ice: ['#b9dcff', '#d9edff'], lines: '#ffffff', kerb: ['#ffffff', '#ff9cc0'] }),
    ...ground((w, h) => box(0, 0, w, h, 0, { fill: '#f7f3ff' }), '#eef0ff'),
    ...pines('#8fd6c4', 9),
    ...pines('#a9c4f7', 8),
    ...repeated(
      [
        { x: -5.6, z: -9 - seed, y: 0.5, turn: 62 },
        { x: 5.8, z: -27, y: 0.5, turn: -62 },
      ],
      cottage('#ffd9e4', look('#fbf8ff')),
    ),
    ...repeated(
      Array.from({ length: 8 }, (_, i) => ({ x: i % 2 ? 2.75 : -2.75, z: -2.5 - i * 5, y: 0.1 })),
      cane(1.3),
    ),
  ];
}

const heaven = (w: number, h: number, horizon: number) =>
  box(0, 0, w, h, 0, { fill: down('#7fb0fb', '#a9ccff', '#dfe4ff', '#ffe3ee') }) +
  times(9, (i) => cloud(((i + 0.3) * w) / 9, horizon * (0.45 + 0.12 * ((i * 7) % 4)), w * 0.05, 0.9)) +
  castle(w / 2, horizon - 200, w * 0.05, tones.lilac) +
  times(12, (i) =>
    oval(((i + 0.5) * w) / 12, horizon + 200, w * 0.08, 700 + 300 * ((i * 5) % 3), {
      fill: i % 2 ? '#e2e6ff' : '#eef0ff',
    }),
  ) +
  box(0, horizon + 100, w, h, 0, { fill: '#eef0ff' });

const gate = (text: string): Piece[] => [
  ...[-2.7, 2.7].flatMap((x) => placed({ x }, cane(3.4))),
  ...placed(
    { y: 2.9 },
    roundBox(
      look(
        (w, h) =>
          box(0, 0, w, h, 0, { fill: text }) + times(9, (i) => star4(((i + 0.5) * w) / 9, h / 2, h * 0.6, '#fff')),
      ),
      [5.6, 0.7, 0.16],
      0.06,
      { back: null },
    ),
  ),
];

export default {
  light: {
    main: [-0.42, 0.75, 0.6],
    mainStrength: 0.45,
    reach: 1.2,
    shades: ['#7f78d8', '#aeb4f0', '#e0e2fb', '#ffffff'],
    lamps: [],
  },
  ground: '#eef0ff',
  things: {
    low,
    rail,
    high,
    arch,
    wall,
    fragile,
    ramp,
    long,
    ...prizes,
    sides1: sides(1),
    sides2: sides(2),
    sky: sky(heaven),
    start: inPairs(
      placed({ x: 2.75 }, cane(2.2), placed({ y: 2.5 }, ball(look('#ff9cc8', { glow: 0.4 }), 0.34, 0.4, 0.34, 14))),
    ),
    finish: gate('#b9a0f6'),
    stage: placed({ z: -8 }, cottage('#ffd9e4', look('#fbf8ff'))),
  },
} satisfies Theme;
