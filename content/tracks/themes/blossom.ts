/** An ice rink in spring, between cherry trees in blossom. */
import { flower } from '../../art/motifs';
import { castle } from '../../art/scenes/nature';
import { box, contour, disc, down, filled, line, oval, path, round, times } from '../../art/svg';
import { tones } from '../../kit/theme/color';
import { seeded, TURN } from '../../models/shape/numbers';
import { ringOf } from '../../models/shape/ringOf';
import { v } from '../../models/shape/vectors';
import { inPairs, type Look, type Paint, type Piece, placed, repeated } from '../../rooms/build/piece';
import { ball, globe, lathe, roundBox, rounded, tube } from '../../rooms/build/shapes';
import { LONG } from '../course';
import { festival } from './festival';
import { barrier, FINE, fade, hanging, inRow, lying, pair, pole, rod, sideBySide, wedge } from './forms';
import { besideIce, clouds, ground, ice, scattering } from './land';

/**
 * The theme and the ground in `sides` both take this colour, so they stay alike.
 */
const GROUND = '#c9efc4';
const gold: Look = { paint: '#ffd25c', glow: 0.4 };

/** Bamboo with its knots. */
const cane = (w: number, h: number) =>
  filled(w, h, '#a5dc9a') +
  times(
    Math.ceil(h / 34),
    (i) => box(0, i * 34, w, 4, 0, { fill: '#6fbf86' }) + box(0, i * 34 + 4, w, 3, 0, { fill: '#dcf8cc' }),
  );
/**
 * The knots of `cane` are 34 units of the picture apart whatever its height, so a longer post has
 * more knots, not longer ones.
 */
const bamboo: Look = { paint: cane, detail: FINE };
const post = (height: number) => pole(bamboo, gold, height);

/**
 * Makes a paint with this many flowers on it. Their places come from remainders: flower 0 is at 9
 * % and 16 %, flower 1 at 38 % and 63 %. A larger number therefore adds flowers without moving the
 * first ones, and the heights stay between 16 % and 85 %.
 */
const leaves =
  (blossoms: number): Paint =>
  (w, h) => {
    const roll = seeded(8);
    return (
      filled(w, h, down('#a9e8ae', '#7fd09a')) +
      times(Math.ceil((w * h) / 260), () => oval(roll() * w, roll() * h, 7, 4.4, { fill: '#d3f7c4', opacity: 0.65 })) +
      times(blossoms, (i) => flower(((i * 29 + 9) % 100) * w * 0.01, (16 + ((i * 47) % 70)) * h * 0.01, 20, i * 40))
    );
  };
/**
 * The flowers are set by a fixed step of 56, not by a share of the width, so the same paint suits
 * the narrow cloth of `high` and the wide one of `arch`. The green hem is painted last, over the
 * lowest tenth.
 */
const curtain = (w: number, h: number) =>
  filled(w, h, down('#ffe3ee', '#ffb6d2')) +
  inRow(w, 56, (x, i) =>
    flower(x, h * 0.48, 42, i * 25, {
      light: '#ffffff',
      main: '#fff0f6',
      deep: '#ffd3e6',
      line: '#ff8dbf',
    }),
  ) +
  box(0, h * 0.9, w, h * 0.1, 0, { fill: '#8fd9a8' });

/** A folding screen with a branch on it. */
const screen = (w: number, h: number) =>
  filled(w, h, down('#fffaf0', '#fff0e0')) +
  line(`M0,${h * 0.8} C${w * 0.3},${h * 0.7} ${w * 0.4},${h * 0.4} ${w},${h * 0.22}`, '#c98a86', 7) +
  times(9, (i) =>
    flower(w * (0.1 + i * 0.1), h * (0.76 - i * 0.062 + 0.07 * Math.sin(i * 2)), 26, i * 33, {
      light: '#fff4f9',
      main: '#ffc3dc',
      deep: '#ff9cc4',
      line: '#ee7aa8',
    }),
  ) +
  box(w / 2 - 2.5, 0, 5, h, 0, { fill: '#ffb98a' }) +
  path(`M4,4 H${w - 4} V${h - 4} H4Z`, contour('#ffb98a', 9));

/** A fat pot with a face, full of flowers. */
const flowerPot = (): Piece[] => {
  // The face is small and in the middle of the picture, since the picture goes around the whole
  // pot. The mouth, for example, takes only 0.48 to 0.52 of the width.
  const pot: Paint = (w, h) =>
    filled(w, h, down('#bfe0ff', '#8fb8f8')) +
    pair([w, h], [0.055, 0.46], [0.013, 0.05], '#4a5aa8') +
    pair([w, h], [0.09, 0.57], [0.022, 0.035], '#ff9fc0') +
    line(`M${w * 0.48},${h * 0.54} q${w * 0.02},${h * 0.06} ${w * 0.04},0`, '#4a5aa8', 2.6);
  const blossom = (paint: string) => ball({ paint, detail: FINE }, 0.22, 0.2, 0.22, 10);
  // Stacked with overlaps: the pot ends at 0.78, where the rim begins, and the ball of leaves
  // reaches from 0.72 to 1.24. It thus fills the opening, and the three blossoms sit around its
  // top.
  return [
    lathe(
      { paint: pot, detail: FINE },
      rounded(
        [
          [0.38, 0.78],
          [0.5, 0.62],
          [0.52, 0.36],
          [0.36, 0],
        ],
        10,
      ),
      18,
    ),
    placed(
      { y: 0.78 },
      lathe(
        { paint: '#e3f1ff' },
        [
          [0.36, 0.08],
          [0.43, 0.05],
          [0.4, 0],
        ],
        18,
      ),
    ),
    placed({ y: 0.98 }, ball({ paint: leaves(0), detail: FINE }, 0.42, 0.26, 0.38, 14)),
    placed({ y: 1.2, x: -0.2, z: 0.14 }, blossom('#ff9cc4')),
    placed({ y: 1.24, x: 0.2, z: 0.1 }, blossom('#fff3b8')),
    placed({ y: 1.38 }, blossom('#ffd3e6')),
  ];
};

/**
 * The rail uses the paint of the bamboo posts, turned by `lying` so that its knots cross the bar.
 * On the arch the five rolls are 1.12 long but 0.9 apart, so they overlap into one garland. `long`
 * is made around its middle and moved by half of LONG, so it begins at z = 0 and runs towards -z.
 */
const things = {
  low: placed({ y: 0.02 }, [
    ...roundBox({ paint: leaves(9), detail: FINE }, [1.12, 0.46, 0.34], 0.14, { back: null, bottom: null }),
    repeated(
      [-0.36, 0, 0.36].map((x) => ({ x, y: 0.44 })),
      ball({ paint: '#ffc3dc' }, 0.11, 0.08, 0.11, 8),
    ),
  ]),
  rail: barrier({ paint: lying(cane), detail: FINE }, post(0.4)),
  high: hanging(1.1, { paint: curtain, detail: FINE }, post(2.1), ball({ paint: '#8fd9a8' }, 0.62, 0.12, 0.12, 12)),
  arch: hanging(
    4.3,
    { paint: curtain, detail: FINE },
    post(2.1),
    repeated(sideBySide(5, 0.9), ball({ paint: '#8fd9a8' }, 0.56, 0.13, 0.14, 10)),
  ),
  wall: [
    ...inPairs(
      placed(
        { x: 0.28, turn: -14 },
        roundBox({ paint: screen, detail: FINE }, [0.6, 1.55, 0.07], 0.03, { back: null, bottom: null }),
      ),
    ),
    placed({ y: 0.06, z: 0.2 }, ball({ paint: leaves(3), detail: FINE }, 0.5, 0.14, 0.16, 12)),
  ],
  fragile: flowerPot(),
  ramp: wedge(['#ffb98a', '#ffe0c7'], { paint: '#e89a72' }),
  long: placed({ z: -LONG / 2 }, [
    ...roundBox({ paint: leaves(40), detail: 0.9 }, [1.12, 0.95, LONG], 0.2, { back: null, bottom: null }),
    repeated(
      Array.from({ length: 9 }, (_, i) => ({ z: (i - 4) * 0.56, x: 0.28 * Math.sin(i * 2.2), y: 0.94 })),
      ball({ paint: '#ffb6d2' }, 0.15, 0.1, 0.15, 8),
    ),
  ]),
};

/** A round lantern of paper on a stand. */
const lantern = (): Piece[] => {
  const paper: Paint = (w, h) =>
    filled(w, h, down('#ffd0a0', '#fff0c0', '#ffd0a0')) +
    times(7, (i) => box(0, ((i + 0.5) * h) / 7, w, 2, 0, { fill: '#f59a6e', opacity: 0.5 }));
  // The paper ball reaches from 0.82 to 1.22, so it rests just over the post, and the cap at 1.21
  // covers its top.
  return [
    ...post(0.8),
    placed({ y: 1.02 }, ball({ paint: paper, glow: 0.7 }, 0.22, 0.2, 0.22, 12)),
    placed(
      { y: 1.21 },
      lathe(
        { paint: '#e8788c' },
        [
          [0.1, 0.04],
          [0.12, 0],
        ],
        8,
      ),
    ),
  ];
};

/** A pavilion with a bent roof. */
function pavilion(): Piece[] {
  const roof: Look = { paint: fade('#ffb6cc', '#f5829e'), detail: 0.4 };
  // Steep near the middle and almost flat at the edge, which gives the bent outline. Both roofs
  // are made from these points.
  const eaves = rounded(
    [
      [0.05, 1.1],
      [0.5, 0.62],
      [1.2, 0.26],
      [1.85, 0.2],
    ],
    8,
  );
  // The upper roof is the lower one at half the radius and 0.7 of the height. Its edge is at 2.84,
  // just where the lower roof has its tip at 2.85, and its own tip at 3.47 is inside the golden
  // ball. The six columns are turned by half the step between them, and start 0.02 inside the
  // floor.
  return [
    lathe(
      { paint: '#fff3ea' },
      [
        [0.001, 0.22],
        [1.5, 0.22],
        [1.6, 0],
      ],
      6,
    ),
    repeated(
      ringOf(6, (angle) => ({
        x: Math.sin(angle + TURN / 12) * 1.25,
        z: Math.cos(angle + TURN / 12) * 1.25,
        y: 0.2,
      })),
      rod({ paint: '#f2919e' }, 1.7, 0.08),
    ),
    placed({ y: 1.75 }, lathe(roof, eaves, 6)),
    placed(
      { y: 2.7 },
      lathe(
        roof,
        eaves.map(([radius, y]) => [radius * 0.5, y * 0.7]),
        6,
      ),
    ),
    placed({ y: 3.55 }, globe(gold, 0.12, 8)),
  ];
}

/** A cherry tree in full blossom. */
function cherry(tone: string, light: string): Piece[] {
  // The dots are drawn from a fresh generator with a fixed seed, so a tree looks the same in each
  // build. About six in ten have the light tone, the rest are nearly white.
  const blossoms: Paint = (w, h) => {
    const roll = seeded(12);
    return (
      filled(w, h, tone) +
      times(Math.ceil((w * h) / 130), () =>
        oval(roll() * w, roll() * h, 5 + roll() * 5, 4 + roll() * 3, {
          fill: roll() < 0.6 ? light : '#fffafd',
          opacity: 0.85,
        }),
      )
    );
  };
  // The place of each ball and its radius. They overlap, so the crown looks like one cloud.
  const crown = [
    [0, 2.3, 0, 0.7],
    [-0.58, 1.95, 0.1, 0.52],
    [0.6, 1.92, 0.08, 0.54],
    [0.05, 1.8, 0.42, 0.5],
  ] as const;
  // t runs from the top of the trunk at 1.9 down to the ground. The highest ball reaches down to
  // about 1.7, so the end of the trunk is hidden in it. The sine bends the trunk by at most 0.08.
  return [
    tube({ paint: '#c79ac0' }, (t) => v(0.08 * Math.sin(t * 3), 1.9 * (1 - t), 0), 0.09, { rings: 3, sides: 6 }),
    ...crown.map(([x, y, z, radius]) =>
      placed({ x, y, z }, ball({ paint: blossoms, detail: 0.6 }, radius, radius * 0.86, radius, 10)),
    ),
  ];
}

/**
 * Both balls are centred lower than half their height, so they sink into the ground and look
 * rooted.
 */
const bush = (): Piece[] => [
  placed({ y: 0.2 }, ball({ paint: leaves(6), detail: 0.7 }, 0.5, 0.36, 0.42, 9)),
  placed({ x: 0.42, y: 0.12 }, ball({ paint: '#ffb6d2', detail: 0.7 }, 0.3, 0.24, 0.28, 8)),
];

function sides(seed: number): Piece[] {
  // An odd seed puts the pavilion on the right, an even one on the left, halfway along a section
  // of 40. `scattering` takes this list, so it has to exist first.
  const fixed = [...placed({ x: seed % 2 ? 6.6 : -6.6, z: -20, y: 0.45 }, pavilion()), ...besideIce(lantern(), 0.06)];
  const scattered = scattering(seed, seeded(seed + 50), { y: 0.3, turn: 60, growth: 0.6 }, fixed);
  // The counts follow the area, so the meadow is equally dense at any size. Every third flower,
  // beginning with the first, passes no colours and gets those that `flower` uses by itself.
  const petals: Paint = (w, h) => {
    const roll = seeded(4);
    return (
      filled(w, h, '#c3efba') +
      times(Math.ceil((w * h) / 26_000), (i) =>
        flower(
          roll() * w,
          roll() * h,
          44,
          i * 40,
          i % 3 ? { light: '#ffffff', main: '#ffd3e6', deep: '#ffb3d0', line: '#ff9cc4' } : undefined,
        ),
      ) +
      times(Math.ceil((w * h) / 6500), () =>
        oval(roll() * w, roll() * h, 9, 6, { fill: roll() < 0.7 ? '#ffc9de' : '#ffffff', opacity: 0.9 }),
      )
    );
  };
  return [
    ...ice({ ice: ['#aee0f5', '#cdeffb'], lines: '#ffffff', kerb: ['#fff6ea', '#ffb1cf'] }),
    ...ground(petals, GROUND),
    ...scattered(7, 4.4, 9, cherry('#ff9ccb', '#ffc9e1')),
    ...scattered(5, 5, 13, cherry('#ffc6de', '#ffe6f1'), 1.2),
    ...scattered(9, 3.3, 6, bush(), 0.9),
    ...fixed,
  ];
}

/** Mountains with white tops, and a low sun. */
const heaven = (w: number, h: number, horizon: number) => {
  // The slopes and the white cap share the flat top, 0.72 of the size above the horizon: 2160 for
  // a size of 3000. The foot goes 60 below the horizon, so no sky shows under it.
  const mountain = (x: number, size: number, fill: string) =>
    path(
      `M${x - size},${horizon + 60} Q${x - size * 0.3},${horizon - size * 0.4} ${x - size * 0.1},${horizon - size * 0.72} H${x + size * 0.1} Q${x + size * 0.3},${horizon - size * 0.4} ${x + size},${horizon + 60}Z`,
      { fill },
    ) +
    path(
      `M${x - size * 0.25},${horizon - size * 0.5} Q${x - size * 0.15},${horizon - size * 0.62} ${x - size * 0.1},${horizon - size * 0.72} H${x + size * 0.1} Q${x + size * 0.15},${horizon - size * 0.62} ${x + size * 0.25},${horizon - size * 0.5} L${x + size * 0.12},${horizon - size * 0.44} L${x},${horizon - size * 0.52} L${x - size * 0.12},${horizon - size * 0.43}Z`,
      { fill: '#fff' },
    );
  // Painted from back to front, so the two outer mountains come before the inner pair that partly
  // covers them. The treetops in front are 0.072 of the width wide but only about 0.045 apart,
  // which makes a closed row. Their heights repeat as 480, 840 and 660, and the green ones are
  // those of 480.
  return (
    filled(w, h, down('#8fc4fb', '#b9dcff', '#e0ecff', '#ffe3ee', '#fff0da')) +
    disc(w * 0.56, horizon - 1500, 1500, { fill: round(['#fffbe0', '#fff0c4/.7', '#ffe3d0/0']) }) +
    clouds(w, horizon, 0.44, 0.05, 0.9) +
    mountain(w * 0.2, 3000, down('#b3c3f5', '#cfdcfb')) +
    mountain(w * 0.8, 2700, down('#b3c3f5', '#cfdcfb')) +
    mountain(w * 0.36, 3600, down('#a3b3f0', '#c9d9fb')) +
    mountain(w * 0.67, 3200, down('#abbaf3', '#cddcfb')) +
    castle(w / 2, horizon - 100, w * 0.055, tones.pink) +
    times(22, (i) =>
      oval(((i + 0.4) * w) / 22, horizon + 120, w * 0.036, 480 + 180 * ((i * 5) % 3), {
        fill: i % 3 ? '#ffc3dc' : '#b3e6b4',
      }),
    )
  );
};

/**
 * `festival` gets the finished pieces in `things`, but `sides` and `heaven` as functions, so one
 * seed or one picture size can be given for each call.
 */
export default festival({
  ground: GROUND,
  shades: ['#8fc0d0', '#bfe2dc', '#e8f6ee', '#ffffff'],
  things,
  sides,
  heaven,
  balloons: ['#ff9cc8', '#a6e8b8', '#fff0a8', '#a9c8ff'].map((paint) => ({ paint, glow: 0.35 })),
  startLine: '#ffb1cf',
  finishLine: '#8fd9a8',
  bear: ['#fff3e2', '#ffd9c4'],
  rabbit: ['#ffe3ee', '#ffffff'],
  carpet: ['#ffe3ee', '#ff9cc8'],
});
