/** An ice garden at night, under the northern lights. Everything there shines by itself. */
import { staggered } from '../../art/arranged';
import { star4 } from '../../art/motifs';
import { castle, cloud } from '../../art/scenes/nature';
import { blur, box, disc, down, filled, group, oval, path, round, times } from '../../art/svg';
import { tones } from '../../kit/theme/color';
import { seeded } from '../../models/shape/numbers';
import { ringOf } from '../../models/shape/ringOf';
import { inPairs, type Look, type Paint, type Piece, placed, repeated } from '../../rooms/build/piece';
import { ball, globe, lathe, rectangle, roundBox } from '../../rooms/build/shapes';
import { LONG } from '../course';
import { festival } from './festival';
import { barrier, branches, FINE, fade, hanging, pole, rod, sideBySide, wedge } from './forms';
import { besideIce, ground, hills, ice, scattering } from './land';

/**
 * Used for the snow in `sides` and again in the theme itself, so that both get the same colour.
 */
const GROUND = '#a79af0';
const lit: Look = { paint: '#fff0b0', glow: 1 };
const silver: Look = { paint: fade('#ffffff', '#b7a8ff'), detail: FINE, glow: 0.5 };
const post = (height: number) => pole(silver, lit, height);

/** A stone with flat sides, darker towards the bottom. */
const facets =
  (light: string, main: string, deep: string): Paint =>
  (w, h) =>
    filled(w, h, down(light, main, deep)) +
    times(6, (i) => box((i * w) / 6, 0, w / 6, h, 0, { fill: i % 2 ? '#ffffff' : deep, opacity: i % 2 ? 0.28 : 0.12 }));

/**
 * The outline runs from the tip down: widest at 72 % of the height, then narrower to the foot. For
 * a height of 0.92 and a radius of 0.34 that is 0.34 wide at 0.66 and 0.24 at the ground. The six
 * sides match the six strips of `facets`.
 */
const crystal = (light: string, main: string, deep: string, height: number, radius: number): Piece =>
  lathe(
    { paint: facets(light, main, deep), glow: 0.55, detail: 0.8 },
    [
      [0.001, height],
      [radius, height * 0.72],
      [radius * 0.72, 0],
    ],
    6,
  );
/**
 * Light, main and deep, in the order `crystal` takes them. `as const` keeps each a list of exactly
 * three, which spreading into its parameters needs.
 */
const blue = ['#f0ffff', '#8fdcff', '#6a8cf5'] as const;
const violet = ['#fff0ff', '#cfa4ff', '#8a6cf0'] as const;
const rosy = ['#fff4fa', '#ffa6dc', '#c678ee'] as const;

type Colors = readonly [string, string, string];
/**
 * The tallest crystal and the short one in front have the first colours, the two tilted to the
 * sides have the second. `size` scales the whole group, distances included.
 */
const cluster = (first: Colors, second: Colors, size = 1): Piece[] =>
  placed({ scale: size }, [
    crystal(...first, 1.5, 0.3),
    placed({ x: 0.36, tilt: -20 }, crystal(...second, 1, 0.22)),
    placed({ x: -0.34, tilt: 22, z: 0.06 }, crystal(...second, 0.86, 0.2)),
    placed({ x: 0.1, z: 0.3, lean: 24 }, crystal(...first, 0.6, 0.17)),
  ]);

/**
 * The number of stars follows the area, so the narrow cloth of `high` and the wide one of `arch`
 * are equally dense: a picture of 200 by 70 gets 20. The yellow hem comes last and covers stars
 * that reach into it.
 */
const starCloth = (w: number, h: number) => {
  // Seeded inside the paint, so a cloth of the same size gets the same stars each time it is
  // painted.
  const roll = seeded(3);
  return (
    filled(w, h, down('#6f5ae0', '#a078f0', '#f09be0')) +
    times(Math.round((w * h) / 700), () => star4(roll() * w, roll() * h, 6 + roll() * 16, '#fff', 0.9)) +
    box(0, h * 0.92, w, h * 0.08, 0, { fill: '#ffe79a' })
  );
};
/**
 * Each block is half the width and a quarter of the height, less 6 for the joint. The rows begin
 * half a width outside the picture, so shifted rows leave no hole at the left edge.
 */
const blocks = (w: number, h: number) =>
  filled(w, h, down('#c9f0ff', '#8fb4fb', '#8a80ee')) +
  staggered(3 - w / 2, 3, w / 2, h / 4, 3, 4, (x, y, i) =>
    box(x, y, w / 2 - 6, h / 4 - 6, 6, { fill: '#fff', opacity: i % 2 ? 0.38 : 0.22 }),
  ) +
  star4(w * 0.3, h * 0.3, 26, '#fff', 0.9) +
  star4(w * 0.72, h * 0.64, 18, '#fff', 0.9);

/** A globe with a tiny snow scene, on a golden foot. */
const snowGlobe = (): Piece[] => {
  // Later shapes cover earlier ones: the snow hides the feet of the trees, which reach down to
  // 0.72 of the height while the snow begins at 0.7. The flakes are spread by remainders instead
  // of a generator. Flake 1 is at 37 % and 61 %, flake 2 at 74 % and 54 %, and none gets lower
  // than 67 %, so they stay above the snow.
  const inside: Paint = (w, h) =>
    filled(w, h, down('#dff6ff', '#a9d4ff', '#c3b0ff')) +
    times(3, (i) =>
      path(
        `M${w * (0.42 + i * 0.08)},${h * 0.72} l${w * 0.04},${-h * (0.24 + 0.1 * (i % 2))} l${w * 0.04},${h * (0.24 + 0.1 * (i % 2))}Z`,
        { fill: '#7fd8c8' },
      ),
    ) +
    box(0, h * 0.7, w, h * 0.3, 0, { fill: '#fff' }) +
    times(40, (i) => disc(((i * 37) % 100) * w * 0.01, ((i * 61) % 68) * h * 0.01, 2.6, { fill: '#fff' })) +
    oval(w * 0.42, h * 0.3, w * 0.035, h * 0.07, { fill: '#fff', opacity: 0.9 });
  // The parts overlap a little, so no gap shows: the globe reaches down to 0.3 while the foot goes
  // up to 0.34. The small ball sits on the top of the globe, at 0.86 + 0.56 = 1.42.
  return [
    lathe(
      { paint: fade('#ffe9a8', '#f0b45a'), detail: FINE, glow: 0.3 },
      [
        [0.36, 0.34],
        [0.4, 0.26],
        [0.5, 0],
      ],
      16,
    ),
    placed({ y: 0.86 }, globe({ paint: inside, detail: FINE, glow: 0.6 }, 0.56, 18)),
    placed({ y: 1.42 }, globe(lit, 0.09, 8)),
  ];
};

/**
 * `high` and `arch` are the same hanging cloth, 1.1 and 4.3 wide, with more lamps on the wide one.
 * `long` is built around its middle and then moved by half of LONG, so that it begins at z = 0 and
 * runs towards -z. Crystals on top of a block start 0.02 below its surface, which hides their open
 * feet.
 */
const things = {
  low: [
    repeated(
      [
        { x: -0.34, scale: 0.5 },
        { x: 0.02, scale: 0.6, turn: 30 },
        { x: 0.36, scale: 0.5, turn: 60 },
      ],
      crystal(...blue, 0.92, 0.34),
    ),
  ],
  rail: barrier(silver, post(0.4)),
  high: hanging(
    1.1,
    { paint: starCloth, detail: FINE, glow: 0.5 },
    post(2.1),
    repeated(sideBySide(3, 0.35), globe(lit, 0.09, 8)),
  ),
  arch: hanging(
    4.3,
    { paint: starCloth, detail: FINE, glow: 0.5 },
    post(2.1),
    repeated(sideBySide(9, 0.5), globe(lit, 0.09, 8)),
  ),
  wall: [
    ...roundBox({ paint: blocks, detail: FINE, glow: 0.35 }, [1.14, 1.5, 0.36], 0.05, { back: null, bottom: null }),
    placed({ y: 1.48 }, repeated([{ x: -0.36 }, { scale: 1.3 }, { x: 0.36 }], crystal(...rosy, 0.34, 0.15))),
  ],
  fragile: snowGlobe(),
  ramp: wedge(['#8fe8f0', '#d5fbff'], { paint: '#7fb4f5', glow: 0.4 }),
  long: placed({ z: -LONG / 2 }, [
    ...roundBox({ paint: blocks, detail: 0.8, glow: 0.35 }, [1.12, 0.9, LONG], 0.08, { back: null, bottom: null }),
    repeated(
      Array.from({ length: 7 }, (_, i) => ({
        z: (i - 3) * 0.7,
        x: i % 2 ? 0.2 : -0.2,
        y: 0.88,
        scale: 0.8 + 0.3 * (i % 3),
      })),
      crystal(...violet, 0.42, 0.17),
    ),
  ]),
};

/** A tree of ice with lamps in it. */
function iceTree(): Piece[] {
  const frost: Look = { paint: fade('#e6f4ff', '#9fb8fb', '#8f86ee'), detail: 0.4, glow: 0.25 };
  // Radius, height above the ground, and own height. Each skirt begins below the top of the one
  // before: the first ends at 1.8, the second starts at 1.2 and ends at 2.3, the third starts at
  // 1.8 and ends at 2.75, just under the lamp at 2.8.
  const skirts = [
    [0.9, 0.5, 1.3],
    [0.7, 1.2, 1.1],
    [0.46, 1.8, 0.95],
  ] as const;
  return [
    rod({ paint: '#8f7ae0' }, 0.6, 0.12),
    ...skirts.flatMap(([radius, y, height]) => [
      placed({ y }, branches(frost, radius, height, 9)),
      repeated(
        ringOf(5, (angle) => ({
          x: Math.sin(angle) * radius * 0.95,
          z: Math.cos(angle) * radius * 0.95,
          y: y + 0.02,
        })),
        globe(lit, 0.075, 6),
      ),
    ]),
    placed({ y: 2.8 }, globe(lit, 0.13, 8)),
  ];
}

/** A lantern, and its light on the snow. */
function lantern(): Piece[] {
  // Only the width is used, because the rectangle is square. The light has faded to nothing at the
  // rim of the disc, so the edges of the rectangle don't show.
  const halo: Paint = (w) => disc(w / 2, w / 2, w / 2, { fill: round(['#ffdf9c/.8', '#ffb0c8/.3', '#c090ff/0']) });
  return [
    ...post(0.95),
    placed({ y: 1.12 }, ball({ paint: '#fff2c4', glow: 1 }, 0.19, 0.23, 0.19, 10)),
    placed(
      { y: 1.34 },
      lathe(
        { paint: '#8f7ae0', glow: 0.3 },
        [
          [0.001, 0.14],
          [0.2, 0],
        ],
        8,
      ),
    ),
    placed(
      { y: 0.42, z: 0.02 },
      rectangle({ paint: halo, see: 'as light', glow: 1, isGhost: true, detail: 0.5 }, 1.4, 1.4),
    ),
  ];
}

function sides(seed: number): Piece[] {
  // The tower is on the right for an odd seed and on the left for an even one, so successive
  // sections differ. These pieces are made first because `scattering` takes them as an argument.
  const fixed = [...besideIce(lantern(), 0.06), ...placed({ x: seed % 2 ? 7.5 : -7.5, z: -22, y: 0.4 }, iceTower())];
  // One generator serves the three calls below, so changing or reordering one of them can move
  // what the later ones place.
  const scattered = scattering(seed, seeded(seed + 30), { y: 0.28, turn: 50, growth: 0.9 }, fixed);
  return [
    ...ice({ ice: ['#7d8cf5', '#93a9fb'], lines: '#d9f6ff', kerb: ['#e9e2ff', '#7fe0f0'] }),
    ...ground(fade('#b5a8f6', '#b5a8f6'), GROUND),
    ...scattered(7, 4.6, 13, iceTree()),
    ...scattered(6, 3.7, 8, cluster(blue, violet)),
    ...scattered(5, 4, 10, cluster(rosy, violet, 1.3)),
    ...fixed,
  ];
}

function iceTower(): Piece[] {
  // The windows are spaced by the width, but their size is fixed in units of the picture, so
  // another `detail` in the look would change how large they appear on the wall.
  const wall: Paint = (w, h) =>
    blocks(w, h) +
    times(5, (i) =>
      box(((i + 0.5) * w) / 5 - 12, h * 0.3, 24, 40, 12, { fill: '#fff0a8', stroke: '#fff', 'stroke-width': 5 }),
    );
  const look: Look = { paint: wall, detail: 0.4, glow: 0.3 };
  const roof: Look = { paint: fade('#ffd0f0', '#c07cf0'), detail: 0.3, glow: 0.3 };
  // The roof goes out to 1.25 of the radius and then back in to the wall, which closes the eaves
  // from below. With a radius of 0.9 and a height of 2.6 its tip is at 4.67, and the lamp is
  // centred just above it.
  const tower = (radius: number, height: number) => [
    lathe(
      look,
      [
        [radius, height],
        [radius * 1.08, 0],
      ],
      12,
    ),
    placed(
      { y: height },
      lathe(
        roof,
        [
          [0.001, radius * 2.3],
          [radius * 1.25, 0],
          [radius, 0],
        ],
        12,
      ),
    ),
    placed({ y: height + radius * 2.35 }, globe(lit, 0.1, 6)),
  ];
  return [...tower(0.9, 2.6), ...inPairs(placed({ x: 1.15, z: 0.2 }, tower(0.5, 1.6)))];
}

/** Curtains of light among the stars. */
const heaven = (w: number, h: number, horizon: number) => {
  const roll = seeded(9);
  // `from` is the left edge and also shifts the phase of the wave, so the three curtains don't
  // sway alike. Each is 0.62 of the width. Together they reach from -0.06 to 1.04 of it and leave
  // no side of the sky dark.
  const curtain = (from: number, y: number, fill: string, height: number) => {
    const top = Array.from({ length: 25 }, (_, i) => [
      from + (i * w * 0.62) / 24,
      y + Math.sin(i * 0.55 + from) * 520 + Math.sin(i * 0.21) * 500,
    ]);
    // The lower edge is the upper one moved down and walked backwards, so the path goes once
    // around the curtain without crossing itself. `toReversed` leaves `top` as it was for the line
    // below.
    const lower = top.toReversed().map(([x, top]) => [x, top! + height]);
    return path(`M${[...top, ...lower].join(' L')}Z`, { fill });
  };
  // Painted from back to front: sky, stars, curtains, castle, clouds, hills. The stars are the
  // part that draws from `roll`, so changing the number of small ones also moves the large ones.
  return (
    filled(w, h, down('#3f3aa8', '#5a4ac8', '#8a68e0', '#c98ae8', '#f5b8e4')) +
    times(420, () =>
      oval(roll() * w, roll() * horizon * 0.92, 9 + roll() * 12, 9 + roll() * 12, {
        fill: '#fff',
        opacity: 0.5 + roll() * 0.5,
      }),
    ) +
    times(40, () => star4(roll() * w, roll() * horizon * 0.85, 90 + roll() * 150, '#fff8dc', 0.95)) +
    group(
      { filter: blur(420) },
      curtain(-0.06 * w, horizon * 0.5, down('#7ff5d8/0', '#7ff5d8/.75', '#8fd0ff/.35', '#b58cff/0'), 2600),
      curtain(0.42 * w, horizon * 0.6, down('#ff9fe0/0', '#ffa6e4/.7', '#b58cff/.4', '#b58cff/0'), 2300),
      curtain(0.16 * w, horizon * 0.68, down('#8ff0ff/0', '#9ff8ee/.7', '#8fb8ff/.3', '#b58cff/0'), 1700),
    ) +
    castle(w / 2, horizon - 200, w * 0.055, { ...tones.lilac, light: '#fff0ff', main: '#d9b8ff' }) +
    times(4, (i) => cloud(((i + 0.5) * w) / 4, horizon * 0.86, w * 0.04, 0.25)) +
    hills(w, horizon, ['#a596f0', '#9a8cea'])
  );
};

export default festival({
  ground: GROUND,
  shades: ['#6a58d0', '#9a8cf0', '#d3ccff', '#ffffff'],
  things,
  sides,
  heaven,
  balloons: ['#ff9fd8', '#8fe8f0', '#c3a4ff', '#ffe79a'].map((paint) => ({ paint, glow: 0.6 })),
  startLine: '#c3a4ff',
  finishLine: '#ff9fd8',
  bear: ['#fff6ff', '#ffd9f0'],
  rabbit: ['#dcd0ff', '#ffffff'],
  carpet: ['#b59cf8', '#ffe79a'],
});
