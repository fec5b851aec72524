/** The beach of the summer walk: planks between two strips of sand, and the sea on both sides. */
import { flower, heart, star } from '../../art/motifs';
import { at, box, contour, disc, down, each, filled, oval, path, round, times } from '../../art/svg';
import { seeded, smooth, TURN } from '../../models/shape/numbers';
import { v } from '../../models/shape/vectors';
import { inPairs, type Look, type Paint, type Piece, placed, repeated } from '../../rooms/build/piece';
import {
  ball,
  board,
  ellipse,
  globe,
  lathe,
  rectangle,
  roundBox,
  rounded,
  sheet,
  tube,
} from '../../rooms/build/shapes';
import { balloonArch, cheering, FINE, line, pair, party, pole, rod, twisted } from '../themes/forms';
import { clouds, sky } from '../themes/land';
import { prizes } from '../themes/prizes';
import type { ThemeSource } from '../workshop';

/** The ground repeats after this many units. */
export const TILE = 9;
/** The planks are this wide. */
const PATH = 3.8;
/** The sky box is this much lower than the track. */
const SKY_BELOW = 10;

const gold: Look = { paint: '#ffd25c', glow: 0.4 };
const white: Look = { paint: '#fffaf2' };
/**
 * The arch at the finish and the party share these four looks, so a colour changed here changes
 * both.
 */
const festive: readonly Look[] = ['#ff9cc0', '#ffe07a', '#8fe3d0', '#a9c4ff'].map((paint) => ({ paint, glow: 0.35 }));

/**
 * Eighteen planks fill the height, so on a tile of 9 units each is half a unit long. Each box is 2
 * short at both ends, and the base colour shows through as a gap of 4.
 */
const planks: Paint = (w, h) =>
  filled(w, h, '#ffe3c2') +
  times(18, (i) => {
    // Stars fall on planks 2, 7, 12 and 17. The factor 0.37 scatters them without chance: plank 2
    // gives 0.74, so its star is at 0.644 of the width, and plank 7 gives 0.59 and 0.554.
    const top = (i * h) / 18;
    return (
      box(0, top + 2, w, h / 18 - 4, 5, { fill: ['#ffdcb4', '#ffe8cc', '#ffd8ae', '#ffe2c0'][i % 4] }) +
      each([0.03, 0.97], (x) => disc(w * x, top + h / 36, 3, { fill: '#eeb98c' })) +
      (i % 5 === 2
        ? star(w * (0.2 + 0.6 * ((i * 0.37) % 1)), top + h / 36, 20, { fill: '#fff', opacity: 0.7 }, i * 30)
        : '')
    );
  });
const sand: Paint = (w, h) => {
  // The generator starts anew in each call, so the picture is the same each time. Its numbers are
  // used up in order: two for each grain, three for each starfish. Another count of grains
  // therefore moves all the starfish.
  const roll = seeded(6);
  return (
    filled(w, h, '#fff0cc') +
    times(60, () => oval(roll() * w * 0.7, roll() * h, 8, 4, { fill: '#ffe2ae', opacity: 0.8 })) +
    times(7, (i) =>
      star(
        w * (0.1 + roll() * 0.5),
        h * (0.06 + 0.88 * roll()),
        24,
        { fill: i % 2 ? '#ff9fb0' : '#ffb98a' },
        roll() * 90,
      ),
    ) +
    box(w * 0.74, 0, w * 0.3, h, 0, { fill: '#f7dcab' })
  );
};
/**
 * Both boxes begin further right than the one below and run past the edge, which leaves three
 * bands of blue. The glints are spread by remainders: 37 and 61 have no factor in common with 100
 * and 94, so no two of the 26 share a column or a row.
 */
const sea: Paint = (w, h) =>
  filled(w, h, '#7fe0e8') +
  box(w * 0.05, 0, w, h, 0, { fill: '#66d0ee' }) +
  box(w * 0.2, 0, w, h, 0, { fill: '#5cbcf2' }) +
  times(26, (i) =>
    oval(((i * 37) % 100) * w * 0.01, ((i * 61 + 7) % 94) * h * 0.01 + h * 0.03, w * 0.018, h * 0.006, {
      fill: '#fff',
      opacity: 0.6,
    }),
  );

/** One tile, from z = 0 towards -z. */
function ground(): Piece[] {
  // One full wave fits into a tile, so the shore is at 6.1 at both ends and the next tile
  // continues it without a step. A wave that does not fit a whole number of times would break the
  // line.
  const shore = (z: number) => 6.1 + 0.35 * Math.sin((z / TILE) * TURN);
  // The sand leaves the planks at 0.02, rises to a dune between 0.2 and 0.35 high, and then drops
  // by 0.5. At x = 6.6 it is at -0.155 or lower, which is below the water at -0.13, so its outer
  // edge stays hidden.
  const height = (x: number, z: number) =>
    0.02 + 0.26 * smooth(1.9, 3.2, x) * (1 + 0.25 * Math.sin((z / TILE) * TURN + 1)) - 0.5 * smooth(3.8, 6.6, x);
  // The columns are closer together near the planks, where the dune rises. The 1.9 here and in
  // `height` is half of `PATH` and has to change with it, or a gap opens beside the planks.
  const beach = sheet({ paint: sand, detail: 0.5 }, [0, 0.1, 0.22, 0.36, 0.55, 0.75, 1], 8, (x, y) => {
    const z = -TILE * (1 - y);
    return v(1.9 + x * 4.9, height(1.9 + x * 4.9, z), z);
  });
  const foam = sheet({ paint: '#ffffff', detail: 0.2, glow: 0.6 }, 1, 10, (x, y) => {
    const z = -TILE * (1 - y);
    // The foam is half a unit wide with the shore in its middle. It lies 0.04 above the water, so
    // the two surfaces do not compete for the same place.
    return v(shore(z) - 0.25 + x * 0.5, -0.09, z);
  });
  // The water begins at x = 5, where the sand is still above it, and so its inner edge is covered.
  // From there it reaches 66 units outwards.
  const water = sheet({ paint: sea, detail: 0.12, glow: 0.5 }, [0, 0.1, 1], 1, (x, y) =>
    v(5 + x * 66, -0.13, -TILE * (1 - y)),
  );
  // The rope covers the seam between planks and sand: with its middle at 1.94 and a radius of 0.07
  // it reaches from 1.87 to 2.01.
  const rope = tube({ paint: twisted('#fffaf2', '#ffb1c8') }, (t) => v(PATH / 2 + 0.04, 0.07, -TILE * (1 - t)), 0.07, {
    rings: 1,
    sides: 6,
    across: v(0, 1, 0),
  });
  // Only the right side is modelled. A half turn brings it to the left but also to z = 0 to 9, and
  // the shift by `-TILE` puts it back beside the planks. The left shore is thus the right one run
  // backwards, not its mirror image.
  return [
    placed({ lean: -90, y: 0.01 }, rectangle({ paint: planks, detail: 0.9 }, PATH, TILE)),
    ...[beach, foam, water, rope].map((piece) => repeated([{}, { turn: 180, z: -TILE }], piece)),
  ];
}

function palm(): Piece[] {
  const bark: Paint = (w, h) =>
    filled(w, h, '#dca58c') + times(12, (i) => box(0, (i * h) / 12, w, h / 34, 0, { fill: '#c98a78' }));
  // The trunk leaves the ground upright and leans more and more, to 0.7 aside at a height of 2.9.
  // Fronds and nuts hang on `top`, so they follow when this curve changes.
  const bend = (t: number) => v(0.7 * t * t, 2.9 * t, 0);
  const top = bend(1);
  const leaf = (w: number, h: number) =>
    filled(w, h, down('#a6ecb0', '#5fcf9c')) + box(0, h / 2 - 3, w, 6, 0, { fill: '#d6f9c8' });
  // A frond is two sheets in the same place. `side` swaps the edges of the second one, so it faces
  // the other way and the leaf can be seen from above and from below.
  const frond = (turn: number, lift: number) =>
    placed(
      { x: top.x, y: top.y, turn },
      [1, -1].map((side) =>
        sheet({ paint: leaf, detail: 0.5 }, 7, 2, (x, y) => {
          const across = (y - 0.5) * side;
          // The leaf is 0.27 wide at its stem, 0.62 just before its middle, and ends in a point.
          // `Math.min` keeps the angle within half a turn: beyond it the sine is negative, and its
          // power 0.7 would be NaN.
          const width = 0.62 * Math.sin(Math.PI * Math.min(1, x * 0.9 + 0.1)) ** 0.7;
          // The first term lifts the leaf near the stem, and the square pulls its tip down: with a
          // lift of 0.62 the tip ends 0.43 below the stem. The edges hang lower than the middle,
          // which gives a ridge.
          return v(1.6 * x, lift * Math.sin(x * 2.4) - 0.85 * x * x - Math.abs(across) * 0.22, across * width);
        }),
      ),
    );
  return [
    tube({ paint: bark, detail: 0.6 }, (t) => bend(1 - t), 0.12, { rings: 7, sides: 7 }),
    ...[0, 51, 103, 154, 206, 257, 309].flatMap((turn, i) => frond(turn + 12, i % 2 ? 0.62 : 0.36)),
    repeated(
      [0, 120, 240].map((turn) => ({ x: top.x + 0.16 * Math.sin(turn), y: top.y - 0.14, z: 0.16 * Math.cos(turn) })),
      globe({ paint: '#c98a78' }, 0.13, 8),
    ),
  ];
}

/** A parasol in two colours, with a towel below it. */
function parasol(light: string, main: string): Piece[] {
  // Six stripes of a twelfth each alternate with the light colour. The picture begins with a
  // stripe and ends without one, so the pattern goes on across the seam of the round canopy.
  const striped: Paint = (w, h) =>
    filled(w, h, light) + times(6, (i) => box((i * w) / 6, 0, w / 12, h, 0, { fill: main }));
  const towel: Paint = (w, h) =>
    filled(w, h, light) +
    times(5, (i) => box(0, (i * h) / 5, w, h / 10, 0, { fill: main })) +
    heart(w / 2, h * 0.24, w * 0.5, { fill: '#fff' });
  // Pole, canopy and knob are tilted as one group, so they stay joined. The canopy reaches from
  // 1.5 to 2, and the pole ends inside it at 1.9.
  const top = placed({ tilt: 6 }, [
    rod(white, 1.9, 0.035),
    placed(
      { y: 1.5 },
      lathe(
        { paint: striped, detail: 0.7 },
        [
          [0.01, 0.5],
          [0.6, 0.36],
          [1.15, 0],
        ],
        18,
      ),
    ),
    placed({ y: 2.02 }, globe(gold, 0.07, 8)),
  ]);
  // The towel stays out of the tilted group. It is four degrees short of lying flat, so over its
  // length of 1.35 one end is about 0.09 higher.
  return [
    ...top,
    placed({ x: 0.25, y: 0.05, z: 0.9, lean: -86, turn: 14 }, rectangle({ paint: towel, detail: 0.7 }, 0.75, 1.35)),
  ];
}

/** A little shop with an awning and a sign. */
function stall(wall: string, stripe: string, sign: (w: number, h: number) => string): Piece[] {
  const front: Paint = (w, h) =>
    filled(w, h, wall) + times(9, (i) => box((i * w) / 9, 0, 3, h, 0, { fill: '#fff', opacity: 0.5 }));
  // With nine stripes, both outer ones have the main colour. Each is half a pixel too wide, so
  // that no thin line shows between neighbours.
  const awning: Paint = (w, h) =>
    times(9, (i) => box((i * w) / 9, 0, w / 9 + 0.5, h, 0, { fill: i % 2 ? '#fffaf2' : stripe }));
  // The lower edge of the awning has one scallop for each stripe. The 18 columns put one point on
  // each border, where the sine is 0, and one in the middle of each stripe, where it is 1. With 9
  // columns the scallops would vanish. Of the rows, only the last is beyond 0.9.
  return [
    ...roundBox({ paint: front, detail: 0.6 }, [1.9, 0.95, 0.9], 0.05, { back: null, bottom: null }),
    ...placed({ y: 0.95 }, roundBox(white, [2.1, 0.09, 1.05], 0.03, { back: null })),
    ...inPairs(placed({ x: 0.88, z: 0.4 }, rod(white, 2.1, 0.05))),
    placed(
      { y: 2.1 },
      sheet({ paint: awning, detail: 0.6 }, 18, 4, (x, y) =>
        v(
          (x - 0.5) * 2.3,
          0.42 - y * 0.5 - 0.06 * (y > 0.9 ? Math.abs(Math.sin(x * 9 * Math.PI)) : 0),
          -0.5 + y * 1.25,
        ),
      ),
    ),
    placed({ y: 2.45, z: 0.1 }, board({ paint: sign, detail: 1, glow: 0.3 }, ellipse(0.5, 0.4, 26))),
    repeated(
      [-0.6, -0.2, 0.2, 0.6].map((x) => ({ x, y: 1.12, z: 0.2 })),
      ball({ paint: stripe }, 0.13, 0.13, 0.13, 8),
    ),
  ];
}
/**
 * Returns the painter for a sign. The drawing is made around its own origin and scaled by `h /
 * 100`, so 100 of its units are the full height of the sign. The ice cream, from -48 to 44, just
 * fits.
 */
const signOn =
  (fill: string, drawing: (size: number) => string) =>
  (w: number, h: number): string =>
    oval(w / 2, h / 2, w / 2, h / 2, { fill: '#fff' }) +
    oval(w / 2, h / 2, w * 0.45, h * 0.44, { fill }) +
    at(w / 2, h / 2, h / 100, 0, drawing(70));
const iceCream = () =>
  path('M-18,0 L0,44 L18,0Z', { fill: '#f5b878' }) +
  oval(0, -8, 22, 20, { fill: '#ffd3e4' }) +
  oval(0, -28, 14, 13, { fill: '#fffaf2' }) +
  disc(0, -42, 6, { fill: '#ff5f85' });
const lemon = () =>
  oval(0, 0, 32, 26, { fill: '#ffe45c' }) +
  oval(0, 0, 24, 18, { fill: '#fff9c4' }) +
  times(6, (i) => box(-1.5, -20, 3, 18, 1, { fill: '#ffe45c', transform: `rotate(${i * 60})` }));

function sandCastle(): Piece[] {
  const wall: Paint = (w, h) =>
    filled(w, h, down('#ffe2a8', '#f7c987')) +
    times(3, (i) => box(w * (0.2 + i * 0.3) - 6, h * 0.3, 12, 22, 6, { fill: '#d99a66' }));
  const look: Look = { paint: wall, detail: 0.9 };
  // The profile runs from the top down to the foot. The upper rim is wider than the wall below it,
  // and the cone is narrower than the rim, so a ledge stays free around the roof.
  const tower = (radius: number, height: number) => [
    lathe(
      look,
      [
        [0.001, height],
        [radius * 1.08, height],
        [radius * 1.08, height * 0.88],
        [radius, height * 0.86],
        [radius * 1.1, 0],
      ],
      12,
    ),
    placed(
      { y: height },
      lathe(
        { paint: '#ff9cb8' },
        [
          [0.001, radius * 1.5],
          [radius * 0.9, 0],
        ],
        10,
      ),
    ),
  ];
  // The front wall ends at 0.5 on each side, inside the small towers around 0.52, so its open ends
  // are not seen.
  return [
    ...tower(0.3, 0.95),
    ...inPairs(placed({ x: 0.52, z: 0.1 }, tower(0.22, 0.6))),
    ...placed({ z: 0.12 }, roundBox(look, [1, 0.36, 0.3], 0.04, { back: null, bottom: null })),
  ];
}

function lighthouse(): Piece[] {
  const rings: Paint = (w, h) =>
    filled(w, h, '#fffaf2') + times(3, (i) => box(0, h * (0.1 + i * 0.32), w, h * 0.16, 0, { fill: '#ff8fa8' }));
  // The parts are stacked by hand: the tower ends at 0.2 + 3.6 = 3.8, the gallery at 3.94 and the
  // lantern at 4.49, where the roof has already begun at 4.48. Another height for one part means
  // moving all those above it. The foot of the tower is sunk in the rock.
  return [
    placed({ y: -0.1 }, ball({ paint: '#e8cfe0' }, 1.7, 0.5, 1.5, 12)),
    placed(
      { y: 0.2 },
      lathe(
        { paint: rings, detail: 0.5 },
        [
          [0.5, 3.6],
          [0.85, 0],
        ],
        14,
      ),
    ),
    placed(
      { y: 3.8 },
      lathe(
        white,
        [
          [0.62, 0.14],
          [0.66, 0],
        ],
        14,
      ),
    ),
    placed(
      { y: 3.94 },
      lathe(
        { paint: '#fff3a8', glow: 1 },
        [
          [0.36, 0.55],
          [0.36, 0],
        ],
        10,
      ),
    ),
    placed(
      { y: 4.48 },
      lathe(
        { paint: '#ff8fa8' },
        [
          [0.001, 0.5],
          [0.55, 0],
        ],
        14,
      ),
    ),
  ];
}

function boat(sail: string): Piece[] {
  const cloth: Paint = (w, h) =>
    filled(w, h, '#fffaf2') +
    box(0, h * 0.62, w, h * 0.14, 0, { fill: sail }) +
    heart(w * 0.34, h * 0.4, w * 0.3, { fill: sail });
  // The hull is a round bowl squeezed to 0.42 of its depth. Both sails start 0.1 from the middle
  // of the mast, clear of its radius of 0.05, and both outlines run anticlockwise, so they face
  // the same way.
  return [
    lathe(
      { paint: '#ffb98a' },
      rounded(
        [
          [1.1, 0.5],
          [0.95, 0.16],
          [0.5, -0.1],
        ],
        5,
      ),
      14,
      0.42,
    ),
    rod(white, 3.3, 0.05),
    placed(
      { x: 0.1, y: 0.8 },
      board({ paint: cloth, detail: 0.4 }, [
        [0, 0],
        [1.35, 0],
        [0, 2.4],
      ]),
    ),
    placed(
      { x: -0.1, y: 0.8 },
      board({ paint: '#ffe9f0', detail: 0.3 }, [
        [0, 0],
        [0, 2],
        [-0.95, 0],
      ]),
    ),
  ];
}

/** A swimming ring that looks like a sweet. */
const ring = (): Piece[] => {
  const iced: Paint = (w, h) =>
    filled(w, h, '#ffa6c6') +
    times(34, (i) =>
      box(((i * 37) % 100) * w * 0.01, ((i * 61) % 100) * h * 0.01, 9, 4, 2, {
        fill: ['#fff', '#ffe45c', '#8fe3f0'][i % 3],
      }),
    );
  // The path is a full circle, so the last ring meets the first. With a radius of 0.62 and a
  // thickness of 0.26 on each side, the hole is 0.36 in radius. The lowest part is below zero, as
  // if pressed into the ground.
  return [
    tube({ paint: iced, detail: 0.6 }, (t) => v(Math.sin(t * TURN) * 0.62, 0.08, Math.cos(t * TURN) * 0.62), 0.26, {
      rings: 18,
      across: v(0, 1, 0),
    }),
  ];
};

const surfboards = (): Piece[] =>
  [
    { paint: '#8fe3d0', x: -0.5, tilt: -7 },
    { paint: '#ffb1c8', x: 0, tilt: 2 },
    { paint: '#ffe07a', x: 0.5, tilt: 9 },
  ].map(({ paint, x, tilt }) => {
    const face: Paint = (w, h) =>
      filled(w, h, paint) + box(w * 0.44, 0, w * 0.12, h, 0, { fill: '#fff' }) + flower(w / 2, h * 0.36, w * 0.7);
    // The middle is at 0.85 but half the length is 0.95, so the lower tip is stuck about 0.1 into
    // the ground.
    return placed({ x, y: 0.85, tilt }, board({ paint: face, detail: 0.8 }, ellipse(0.24, 0.95, 22)));
  });

/**
 * All four blossoms are on the side towards +z; from behind, the bush is plain green.
 */
const hibiscus = (): Piece[] => [
  placed({ y: 0.2 }, ball({ paint: '#7fd9a0', detail: 0.6 }, 0.55, 0.36, 0.45, 12)),
  repeated(
    [
      { x: -0.26, y: 0.42, z: 0.26 },
      { x: 0.2, y: 0.5, z: 0.2 },
      { x: 0.02, y: 0.26, z: 0.42 },
      { x: 0.4, y: 0.24, z: 0.26 },
    ],
    board(
      {
        // Only the width is used, because the blossom's outline is as wide as it is high. The
        // corners stay unpainted, which is why this look needs its holes.
        paint: (w) =>
          flower(w / 2, w / 2, w, 0, { light: '#ffd0e0', main: '#ff7fa6', deep: '#f55f8f', line: '#ff9cc0' }),
        see: 'through holes',
        isGhost: true,
        glow: 0.4,
      },
      ellipse(0.17, 0.17, 10),
    ),
  ),
];

const lamp = (): Piece[] => [
  ...pole({ paint: '#e8b48f' }, gold, 0.85, 0.05),
  placed({ y: 1 }, globe({ paint: '#fff3c0', glow: 0.8 }, 0.15, 10)),
];

// The things on the planks.

const crab = (): Piece[] => {
  const shell: Paint = (w, h) =>
    filled(w, h, '#ff8a7a') +
    oval(w / 2, h * 0.62, w * 0.03, h * 0.05, { fill: '#c8504a' }) +
    pair([w, h], [0.11, 0.58], [0.03, 0.06], '#ffc0b0');
  const red: Look = { paint: '#ff8a7a', detail: FINE };
  // Only one side is listed, and `inPairs` adds the other. Each pupil reaches to z = 0.2, just
  // beyond the white of the eye at 0.19; further back it would disappear inside.
  return [
    placed({ y: 0.24 }, ball({ paint: shell, detail: FINE }, 0.34, 0.22, 0.26, 14)),
    ...inPairs(
      placed({ x: 0.14, y: 0.5, z: 0.1 }, ball(white, 0.09, 0.1, 0.09, 10)),
      placed({ x: 0.145, y: 0.51, z: 0.18 }, ball({ paint: '#5d3a70' }, 0.042, 0.055, 0.02, 8)),
      placed({ x: 0.46, y: 0.42, z: 0.08, tilt: -20 }, ball(red, 0.15, 0.18, 0.11, 10)),
      placed({ x: 0.36, y: 0.1, tilt: 40 }, ball(red, 0.05, 0.16, 0.05, 6)),
      placed({ x: 0.26, y: 0.08, z: 0.2, tilt: 30 }, ball(red, 0.05, 0.14, 0.05, 6)),
    ),
  ];
};
const bucket = (): Piece[] => [
  lathe(
    {
      // The stars are in the middle of each eighth, so the seam of the picture falls between two
      // of them.
      paint: (w, h) =>
        filled(w, h, '#8fc8ff') + times(8, (i) => star((i + 0.5) * (w / 8), h / 2, 30, { fill: '#fff3a8' })),
      detail: FINE,
    },
    [
      [0.34, 0.5],
      [0.24, 0],
    ],
    16,
  ),
  placed({ y: 0.5 }, ball({ paint: '#ffe2a8' }, 0.32, 0.16, 0.32, 14)),
  placed({ x: 0.42, y: 0.1, z: 0.1 }, ball({ paint: '#ffe2a8' }, 0.26, 0.16, 0.22, 10)),
  placed({ x: -0.38, y: 0.08 }, ball({ paint: '#ffe2a8' }, 0.24, 0.13, 0.22, 10)),
];
const coconuts = (): Piece => {
  const nut: Paint = (w, h) =>
    filled(w, h, '#c98a78') +
    pair([w, h], [0.05, 0.4], [0.018, 0.04], '#8a5468') +
    oval(w / 2, h * 0.5, w * 0.018, h * 0.04, { fill: '#8a5468' });
  // The lower nuts are 0.48 apart, twice their radius, so they just touch. The upper one is about
  // 0.42 from each and sinks in a little, which leaves no gap in the pile.
  return repeated(
    [
      { x: -0.24, y: 0.22 },
      { x: 0.24, y: 0.22, turn: 20 },
      { y: 0.56, turn: -12 },
    ],
    globe({ paint: nut, detail: FINE }, 0.24, 12),
  );
};

const butterfly = (): Piece[] => {
  const wing: Paint = (w, h) =>
    path(
      `M${w * 0.04},${h * 0.5} C${w * 0.1},${-h * 0.1} ${w},${-h * 0.08} ${w * 0.96},${h * 0.34} C${w * 0.9},${h * 0.6} ${w * 0.5},${h * 0.52} ${w * 0.04},${h * 0.54}Z`,
      { fill: down('#ffd0f0', '#ff8dd0') },
    ) +
    path(
      `M${w * 0.04},${h * 0.52} C${w * 0.4},${h * 0.46} ${w * 0.86},${h * 0.62} ${w * 0.7},${h * 0.88} C${w * 0.5},${h * 1.06} ${w * 0.16},${h * 0.86} ${w * 0.04},${h * 0.54}Z`,
      { fill: down('#c8b0ff', '#9a80f5') },
    ) +
    oval(w * 0.66, h * 0.26, w * 0.13, h * 0.1, { fill: '#fff8c0' }) +
    oval(w * 0.48, h * 0.76, w * 0.08, h * 0.07, { fill: '#fff' });
  // The wing's inner edge is at x = 0, so the turn folds it there like a hinge and it stays joined
  // to the body. `inPairs` adds the opposite wing.
  const half = (turn: number) =>
    placed(
      { turn },
      board({ paint: wing, see: 'through holes', isGhost: true, glow: 0.8, detail: 2 }, [
        [0, -0.28],
        [0.4, -0.28],
        [0.4, 0.28],
        [0, 0.28],
      ]),
    );
  return [...inPairs(half(-24)), ball({ paint: '#8a5ac0', glow: 0.4 }, 0.035, 0.17, 0.035, 8)];
};

/** Two doors of bamboo and flowers, with boards for the pictures of what they give. */
const gate = (): Piece[] => {
  // The joints are 40 pixels apart and their number follows from the height, so the posts and the
  // longer beam have the same spacing.
  const bamboo: Look = {
    paint: (w, h) =>
      filled(w, h, '#ffd9a0') + times(Math.ceil(h / 40), (i) => box(0, i * 40, w, 5, 0, { fill: '#eeb070' })),
    detail: FINE,
  };
  const post = rod(bamboo, 2.02, 0.07, 7);
  const paper: Paint = (w, h) =>
    box(0, 0, w, h, 26, { fill: '#fffdf6' }) + box(6, 6, w - 12, h - 12, 22, contour('#ffc0d6', 5));
  const banner: Paint = (w, h) =>
    box(0, 0, w, h, 16, { fill: down('#ff9cc4', '#ff7fb0') }) + box(5, 5, w - 10, h - 10, 13, { fill: '#fffaf4' });
  // `as const` keeps the value of `see` a literal; as a plain string it would not fit the type of
  // a look.
  const see = { see: 'through holes', isGhost: true, glow: 0.6, detail: 0.9 } as const;
  // Each board is 1.34 wide and centred between two posts, with 0.14 free on both sides. The beam
  // starts at x = 1.82 and is turned on its side, so its length of 3.64 takes it to -1.82.
  return [
    repeated([{ x: -1.76 }, { x: 0 }, { x: 1.76 }], post),
    placed({ x: 1.82, y: 2.04, tilt: 90 }, rod(bamboo, 3.64, 0.07, 7)),
    repeated(
      [
        { x: -0.88, y: 0.56, z: -0.03 },
        { x: 0.88, y: 0.56, z: -0.03 },
      ],
      rectangle({ paint: paper, ...see }, 1.34, 1.36),
    ),
    placed({ y: 2.16, z: -0.02 }, rectangle({ paint: banner, ...see }, 2.9, 0.78)),
    repeated(
      [-1.76, 0, 1.76].map((x) => ({ x, y: 2.06, z: 0.08 })),
      ball({ paint: '#ff9cc4' }, 0.15, 0.14, 0.1, 8),
    ),
  ];
};

/** The sea up to the horizon, with islands and summer clouds. */
const heaven = (w: number, h: number, horizon: number) =>
  filled(w, h, down('#58acf8', '#8accff', '#c0e8ff', '#fff0e4')) +
  disc(w * 0.6, horizon - 2300, 1900, { fill: round(['#fffce0', '#fff3c0/.6', '#fff0d8/0']) }) +
  clouds(w, horizon, 0.46, 0.055, 0.95) +
  times(5, (i) => {
    const x = w * (0.32 + i * 0.1);
    const size = 520 + 240 * (i % 3);
    // The sea is painted last and begins at `horizon + 40`, the middle of the larger oval. It
    // covers the lower halves, so only domes rise from the water.
    return (
      oval(x, horizon + 40, size, size * 0.7, { fill: down('#a8e6c0', '#7fd0b8') }) +
      oval(x + size * 0.7, horizon + 60, size * 0.7, size * 0.36, { fill: '#93dcb8' })
    );
  }) +
  box(0, horizon + 40, w, h, 0, { fill: down('#8fdcf5', '#5cbcf2') });

/**
 * All things are built once, when the module is loaded. `satisfies` checks the values but keeps
 * the exact keys, from which `BeachThing` is made. The sky is raised by `SKY_BELOW` to make up for
 * the lower sky box.
 */
const props = {
  ground: ground(),
  palm: palm(),
  parasolPink: parasol('#fffaf2', '#ff9cc0'),
  parasolMint: parasol('#fffbe4', '#7fdcc8'),
  iceCreamStall: stall('#ffd0e0', '#ff9cc0', signOn('#d6f5f0', iceCream)),
  lemonStall: stall('#d0f0e4', '#ffd86a', signOn('#a6e8d8', lemon)),
  sandCastle: sandCastle(),
  lighthouse: lighthouse(),
  boatPink: boat('#ff8fb0'),
  boatBlue: boat('#7fb4ff'),
  ring: ring(),
  surfboards: surfboards(),
  hibiscus: hibiscus(),
  lamp: lamp(),
  finishArch: [line('#ff9cc0', PATH), ...balloonArch(festive, 4.6, 3.2)],
  party: party(
    festive,
    [cheering('#fff3e2', '#ffd9c4', 'bear'), cheering('#ffe3ee', '#ffffff', 'rabbit')],
    ['#fff3c8', '#ffb98a'],
  ),

  gate: gate(),
  coin: prizes.coin,
  butterfly: butterfly(),
  crab: crab(),
  bucket: bucket(),
  coconuts: [coconuts()],
  sky: [placed({ y: SKY_BELOW }, sky(heaven))],
} satisfies Record<string, readonly Piece[]>;

export type BeachThing = keyof typeof props;

/**
 * The ground has the base colour of `sand`; the two should change together.
 */
export default {
  things: props,
  light: {
    main: [-0.42, 0.75, 0.6],
    mainStrength: 0.45,
    reach: 1.2,
    shades: ['#c08ac8', '#eebfd0', '#ffe9dc', '#ffffff'],
    lamps: [],
  },
  ground: '#fff0cc',
} satisfies ThemeSource;
