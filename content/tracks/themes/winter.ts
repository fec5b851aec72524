/** A village in the snow, on a clear morning. */
import { staggered } from '../../art/arranged';
import { heart } from '../../art/motifs';
import { castle } from '../../art/scenes/nature';
import { box, down, each, filled, line } from '../../art/svg';
import { tones } from '../../kit/theme/color';
import { seeded } from '../../models/shape/numbers';
import { inPairs, type Look, type Piece, placed, repeated } from '../../rooms/build/piece';
import { ball, globe, lathe, roundBox } from '../../rooms/build/shapes';
import { LONG } from '../course';
import { festival } from './festival';
import { barrier, branches, FINE, fade, hanging, inRow, lying, pair, pole, rod, twisted, wedge } from './forms';
import { besideIce, clouds, ground, hills, ice, scattering } from './land';

const GROUND = '#eef0ff';
const snow: Look = { paint: '#fbf8ff' };
const gold: Look = { paint: '#ffd25c', glow: 0.5 };
const candy: Look = { paint: twisted('#ffffff', '#ff7aa8'), detail: FINE };
const cane = (height: number) => pole(candy, gold, height);

/** Snow on top of something, in soft heaps. */
const heaps = (xs: readonly number[], y: number, size = 0.24) =>
  repeated(
    xs.map((x) => ({ x, y })),
    ball(snow, size, size * 0.6, size * 0.85, 10),
  );

/**
 * The bricks start one whole brick to the left of the picture, so that shifted rows have no hole
 * at the edge. Each is 6 smaller than its step, which leaves the joints: at a width of 200 the
 * step is 100 and a brick is 94 wide.
 */
const bricks = (w: number, h: number) =>
  filled(w, h, down('#e3f4ff', '#a9cdfb')) +
  staggered(3 - w / 2, 3, w / 2, h / 4, 3, 4, (x, y) =>
    box(x, y, w / 2 - 6, h / 4 - 6, 6, { fill: '#fff', opacity: 0.42 }),
  );
const flag = (w: number, h: number) =>
  filled(w, h, down('#c9b6ff', '#a98cf5')) +
  inRow(w, 45, (x) => heart(x, h * 0.44, 28, { fill: '#fff' })) +
  box(0, h * 0.86, w, h * 0.14, 0, { fill: '#ffe08a' });

/**
 * Made anew at each call, because the snowman is both an obstacle in a lane and a figure at the
 * side of the track.
 */
const snowman = (): Piece[] => {
  const face = (w: number, h: number) =>
    filled(w, h, '#fff') +
    pair([w, h], [0.07, 0.42], [0.017, 0.055], '#5d3a70') +
    pair([w, h], [0.11, 0.55], [0.03, 0.04], '#ffb3cf') +
    line(`M${w * 0.46},${h * 0.58} q${w * 0.04},${h * 0.07} ${w * 0.08},0`, '#a85c86', 2.4);
  const scarf: Look = { paint: twisted('#ff8dbf', '#ffc9e1'), detail: FINE };
  // The parts overlap so that no gap shows. The body ends at 0.88 and the head begins at 0.72; the
  // scarf, from 0.76 to 0.9, hides where they meet. The hat starts at 1.31, below the top of the
  // head at 1.4. The nose is a cone that leans forward by 90 degrees from the front of the face.
  return [
    placed({ y: 0.42 }, ball({ paint: '#ffffff', detail: FINE }, 0.5, 0.46, 0.46, 14)),
    placed({ y: 1.06 }, globe({ paint: face, detail: FINE }, 0.34, 14)),
    placed(
      { y: 1.04, z: 0.34, lean: 90 },
      lathe(
        { paint: '#ff9d4d' },
        [
          [0.001, 0.18],
          [0.05, 0],
        ],
        6,
      ),
    ),
    placed(
      { y: 0.76 },
      lathe(
        scarf,
        [
          [0.24, 0.14],
          [0.34, 0.07],
          [0.24, 0],
        ],
        14,
      ),
    ),
    placed(
      { y: 1.31, tilt: -7 },
      lathe(
        { paint: '#a98cf5' },
        [
          [0.001, 0.32],
          [0.2, 0.3],
          [0.2, 0.05],
          [0.33, 0.03],
          [0.3, 0],
        ],
        14,
      ),
    ),
  ];
};

/**
 * The obstacles, the ramp and the arch of this theme. Heaps of snow sit slightly inside what
 * carries them, as on the low one, whose top is at 0.48 while its heaps are centred at 0.4. The
 * long block is moved back by half its length, so that it begins at its place and stretches away
 * from the skater, who runs towards smaller z.
 */
const things = {
  low: [
    placed({ y: 0.2 }, ball({ paint: '#f4efff', detail: FINE }, 0.58, 0.28, 0.26, 14)),
    heaps([-0.36, 0, 0.36], 0.4, 0.2),
  ],
  rail: barrier({ paint: lying(twisted('#ffffff', '#ff7aa8')), detail: FINE }, cane(0.4)),
  high: hanging(1.1, { paint: flag, detail: FINE }, cane(2.1), heaps([-0.4, 0, 0.4], 0, 0.2)),
  arch: hanging(
    4.3,
    { paint: flag, detail: FINE },
    cane(2.1),
    heaps([-1.8, -1.3, -0.8, -0.3, 0.25, 0.8, 1.3, 1.8], 0, 0.26),
  ),
  wall: [
    ...roundBox({ paint: bricks, detail: FINE }, [1.14, 1.5, 0.36], 0.08, { back: null, bottom: null }),
    heaps([-0.38, 0, 0.38], 1.5),
  ],
  fragile: snowman(),
  ramp: wedge(['#ff9cc8', '#ffd6e8'], { paint: '#f58cb8' }),
  long: placed({ z: -LONG / 2 }, [
    ...roundBox({ paint: bricks, detail: 0.8 }, [1.12, 0.95, LONG], 0.14, { back: null, bottom: null }),
    repeated(
      [-2, -1, 0, 1, 2].map((z) => ({ z, y: 0.92, x: 0.06 * Math.sin(z * 3) })),
      ball(snow, 0.5, 0.18, 0.56, 10),
    ),
  ]),
};

function pine(tone: string): Piece[] {
  const needles: Look = { paint: fade('#ffffff', '#f6f7ff', tone), detail: 0.4 };
  // Radius, height above the ground and own height of each skirt. Each begins below the tip of the
  // one before: the first reaches 1.8 and the second starts at 1.15. The trunk, 0.6 high, ends
  // inside the first.
  const skirts = [
    [0.95, 0.5, 1.3],
    [0.74, 1.15, 1.1],
    [0.5, 1.75, 0.95],
  ] as const;
  return [
    rod({ paint: '#c98f9a' }, 0.6, 0.13),
    ...skirts.map(([radius, y, height]) => placed({ y }, branches(needles, radius, height, 10))),
  ];
}

function cottage(wall: string): Piece[] {
  // Windows and door have fixed sizes in the picture, while their places are shares of it, so
  // another detail or wall size changes how large they look. The door runs past the lower edge,
  // which leaves only its upper corners round.
  const front = (w: number, h: number) =>
    filled(w, h, wall) +
    each([0.24, 0.76], (x) =>
      box(w * x - 20, h * 0.32, 40, 48, 18, { fill: '#ffe48a', stroke: '#fff', 'stroke-width': 8 }),
    ) +
    box(w / 2 - 22, h * 0.42, 44, h, 20, { fill: '#c77a9c', stroke: '#fff', 'stroke-width': 7 }) +
    heart(w / 2, h * 0.24, 30, { fill: '#fff' });
  // The walls need no top, because the roof covers it. The roof is one slab and its mirror image;
  // they cross a little beyond the middle, which closes the ridge. The chimney starts at 2, inside
  // the roof, so its missing bottom stays hidden.
  return [
    ...roundBox({ paint: front, detail: 0.5 }, [2.4, 1.6, 2], 0.06, { back: null, bottom: null, top: null }),
    ...inPairs(placed({ x: 0.68, y: 1.9, tilt: -42 }, roundBox(snow, [2.1, 0.3, 2.4], 0.14, { back: null }))),
    ...placed(
      { x: 0.7, y: 2, z: -0.3 },
      roundBox({ paint: '#f2b4bd' }, [0.34, 0.9, 0.34], 0.05, { back: null, bottom: null }),
    ),
    placed({ x: 0.7, y: 2.92, z: -0.3 }, ball(snow, 0.26, 0.12, 0.26, 8)),
  ];
}

function sides(seed: number): Piece[] {
  const house = (x: number, z: number) => ({ x, z, y: 0.42, turn: x < 0 ? 58 : -58, scale: 0.95 });
  // An odd seed and an even one give different sides. Seed 1 puts the houses at z = -15 and -23
  // and the snowman on the right; seed 2 puts them at -21 and -18 and the snowman on the left.
  const fixed = [
    ...placed(house(-6, -9 - 6 * seed), cottage('#ffd9e4')),
    ...placed(house(6.2, -28 + 5 * seed), cottage(seed % 2 ? '#d9e8ff' : '#fff0c8')),
    ...placed({ x: seed % 2 ? 3.7 : -3.7, z: -18, y: 0.3, turn: seed % 2 ? -40 : 40 }, snowman()),
    ...besideIce(cane(1.2), 0.08, 2.8),
  ];
  // The fixed things are passed in so that trees keep clear of them; whatever trees must avoid has
  // to be in that list before this call. Both kinds of pine draw from one seeded row of numbers,
  // so the same seed gives the same forest, and swapping the two calls below moves the trees.
  const scattered = scattering(seed, seeded(seed + 3), { y: 0.35, turn: 360, growth: 0.9 }, fixed);
  return [
    ...ice({ ice: ['#b9dcff', '#d9edff'], lines: '#ffffff', kerb: ['#ffffff', '#ff9cc0'] }),
    ...ground(GROUND, GROUND),
    ...scattered(9, 4.6, 13.6, pine('#8fd6c4')),
    ...scattered(8, 4.6, 13.6, pine('#b3c9fb')),
    ...fixed,
  ];
}

/**
 * Painted from far to near: each layer covers the ones before it, so the hills must come after the
 * castle to hide its foot.
 */
const heaven = (w: number, h: number, horizon: number) =>
  filled(w, h, down('#6fa4fa', '#9cc4ff', '#cfdcff', '#f3dcf2', '#ffe9ee')) +
  clouds(w, horizon, 0.42, 0.05, 0.92) +
  castle(w / 2, horizon - 200, w * 0.055, tones.lilac) +
  hills(w, horizon, ['#e9ecff', '#dfe4ff']);

export default festival({
  ground: GROUND,
  shades: ['#9a94e6', '#bfc2f6', '#e6e6fd', '#ffffff'],
  things,
  sides,
  heaven,
  balloons: ['#ff9cc8', '#ffe08a', '#b9a0f6', '#94d8f2'].map((paint) => ({ paint, glow: 0.35 })),
  startLine: '#ff9cc8',
  finishLine: '#b9a0f6',
  bear: ['#fff3e2', '#ffe0cf'],
  rabbit: ['#f3e9ff', '#ffffff'],
  carpet: ['#ffd6e8', '#ff9cc8'],
});
