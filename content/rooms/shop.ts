/**
 * The cosmetics shop. The doll stands at the origin, between two cabinets, in front of the counter and the window.
 * Further right is the corner in which nails are painted.
 */
import { around, inGrid } from '../art/arranged';
import { flower, heart, star4 } from '../art/motifs';
import { box, contour, disc, down, each, filled, oval, path, round, times } from '../art/svg';
import type { ToneName } from '../kit/theme/color';
import { v } from '../models/shape/vectors';
import { namesOf } from '../pipeline/namesOf';
import { bottle, tiles } from './build/furniture';
import { inPairs, inRow, type Look, type Paint, type Piece, placed } from './build/piece';
import type { Room } from './build/room';
import {
  ball,
  board,
  ellipse,
  globe,
  lathe,
  type Profile,
  rectangle,
  roundBox,
  rounded,
  sheet,
  tube,
} from './build/shapes';
import { archWindow } from './build/window';

const WALL = -1.75;
/** The middle of the nail corner. */
const NAILS = 4.4;

const white: Look = { paint: '#fffaf6' };
const gold: Look = { paint: '#ffdf8a', glow: 0.7 };
const pink: Look = { paint: '#ffc9dc' };
const mint: Look = { paint: '#c3ecdc' };

/** Pale colours of the things on the shelves. */
const wares = {
  pink: '#ffb3d1',
  lilac: '#cdbbf7',
  gold: '#ffe29a',
  mint: '#aee6cf',
  sky: '#b9d6ff',
  rose: '#ff9fb8',
  peach: '#ffcfa8',
  pearl: '#fffafd',
} satisfies Record<ToneName, string>;
type Ware = keyof typeof wares;
const ware = (name: Ware): Look => ({ paint: wares[name] });

const wallpaper =
  (top: string, bottom: string): Paint =>
  (w, h) => {
    const stripes = Math.ceil(w / 24);
    return (
      filled(w, h, down(top, bottom)) +
      times(stripes, (i) => box(i * 24, 0, 12, h, 0, { fill: '#fff', opacity: 0.5 })) +
      times(stripes * 12, (i) => {
        const row = Math.floor(i / stripes);
        return star4((i % stripes) * 24 + 18, 12 + row * 26 + (i % 2) * 13, 6, '#fff', 0.8);
      })
    );
  };

// The wares, each standing on y = 0.

function lipstick(name: Ware): Piece[] {
  const bullet = rounded(
    [
      [0.001, 0.1],
      [0.011, 0.088],
      [0.013, 0.06],
    ],
    8,
  );
  const sleeve: Profile = [
    [0.013, 0.062],
    [0.017, 0.06],
    [0.017, 0.034],
    [0.021, 0.032],
    [0.021, 0],
  ];
  return [lathe(ware(name), bullet, 10), lathe(gold, sleeve, 10)];
}
function jar(name: Ware, lid: Ware = 'pearl'): Piece[] {
  const glass = rounded(
    [
      [0.036, 0.05],
      [0.045, 0.04],
      [0.045, 0.008],
      [0.036, 0],
    ],
    8,
  );
  const cover: Profile = [
    [0.001, 0.076],
    [0.036, 0.074],
    [0.04, 0.068],
    [0.04, 0.05],
  ];
  return [lathe(ware(name), glass, 14), lathe(ware(lid), cover, 14)];
}
/** An open powder box, with its mirror towards the camera. */
function compact(name: Ware): Piece[] {
  const glass = (w: number, h: number) =>
    filled(w, h, wares[name]) + oval(w / 2, h / 2, w * 0.4, h * 0.4, { fill: down('#dcebff', '#fff', '#ffe9f4') });
  const lying: Profile = [
    [0.001, 0.016],
    [0.046, 0.015],
    [0.05, 0.008],
    [0.048, 0],
  ];
  return [
    lathe(ware(name), lying, 18),
    placed({ y: 0.062, z: -0.035, lean: -12 }, board({ paint: glass, detail: 2 }, ellipse(0.05, 0.05, 22))),
  ];
}
function present(name: Ware, band: Ware, size: number): Piece[] {
  const wrapped = (w: number, h: number) =>
    filled(w, h, wares[name]) + box(w * 0.4, 0, w * 0.2, h, 0, { fill: wares[band] });
  const paper = { paint: wrapped };
  return [
    ...roundBox(paper, [size, size * 0.8, size], size * 0.06, { back: null, bottom: null }),
    ...inPairs(placed({ x: size * 0.2, y: size * 0.88, tilt: 24 }, ball(ware(band), size * 0.2, size * 0.1, 0.02, 10))),
  ];
}
const perfume = (name: Ware, cap: Ware, size = 1) => bottle(ware(name), ware(cap), 0.04 * size, 0.11 * size);

/** A cabinet with three shelves of wares. */
function cabinet(rows: readonly (readonly Piece[])[]): Piece[] {
  const WIDTH = 0.66;
  const inside = (w: number, h: number) =>
    filled(w, h, down('#efe4ff', '#fbe9f6')) +
    inGrid(10, 12, 14, 26, 5, 6, (x, y) => heart(x, y, 5, { fill: '#fff', opacity: 0.8 }));
  const door = (w: number, h: number) =>
    filled(w, h, '#d4f2e6') +
    each(
      [0.05, 0.53],
      (x) =>
        box(w * x, h * 0.12, w * 0.42, h * 0.76, 4, { fill: '#e6f9f1', stroke: '#b4e2d0', 'stroke-width': 0.8 }) +
        heart(w * (x + 0.21), h * 0.5, 12, { fill: '#ffd0e0' }),
    );
  const scallops = Array.from({ length: 7 }, (_, i) => ((i + 0.5) / 7 - 0.5) * WIDTH);
  return [
    placed({ z: -0.14, y: 0.62 }, rectangle({ paint: inside, detail: 1.2 }, WIDTH, 1.45)),
    ...roundBox(mint, [WIDTH + 0.06, 0.62, 0.34], 0.02, {
      front: { paint: door, detail: 1.4 },
      back: null,
      bottom: null,
    }),
    ...inPairs(placed({ x: WIDTH / 2 + 0.015, y: 0.6, z: -0.01 }, roundBox(mint, [0.045, 1.5, 0.28], 0.014))),
    ...rows.flatMap((wares, row) =>
      placed({ y: 0.62 + row * 0.46 }, [
        ...placed({ y: -0.035 }, roundBox(white, [WIDTH + 0.02, 0.035, 0.3], 0.012, { back: null })),
        ...wares,
      ]),
    ),
    ...placed({ y: 2.06, z: 0.02 }, roundBox(mint, [WIDTH + 0.1, 0.09, 0.34], 0.03)),
    ...scallops.map((x) => placed({ x, y: 2.06, z: 0.16 }, ball(pink, 0.047, 0.05, 0.02, 12))),
  ];
}
const shelf = (...things: readonly (readonly Piece[])[]) =>
  placed({ scale: 1.55 }, inRow(0.42 / things.length, ...things));

/** The closer a thing is to the middle, the more screens show it. */
const leftCabinet = cabinet([
  shelf(present('lilac', 'gold', 0.1), jar('rose'), perfume('pink', 'gold', 1.2)),
  shelf(perfume('sky', 'pearl'), lipstick('peach'), compact('lilac'), lipstick('rose')),
  shelf(jar('gold'), present('pink', 'pearl', 0.1), perfume('mint', 'gold', 1.2)),
]);
const rightCabinet = cabinet([
  shelf(perfume('mint', 'gold', 1.2), compact('pink'), present('peach', 'rose', 0.1)),
  shelf(lipstick('pink'), compact('mint'), lipstick('lilac'), perfume('gold', 'pearl')),
  shelf(perfume('lilac', 'gold', 1.2), present('sky', 'pink', 0.1), jar('rose', 'gold')),
]);

/** A striped awning over the window. */
function awning(): Piece {
  const WIDTH = 1.12;
  const FOLDS = 9;
  const striped = (w: number, h: number) =>
    times(FOLDS, (i) => box((i * w) / FOLDS, 0, w / FOLDS + 0.2, h, 0, { fill: i % 2 ? '#fffafa' : '#ffb8cf' }));
  return sheet({ paint: striped, detail: 1.2 }, FOLDS * 6, 10, (x, y) => {
    const bow = Math.sin(((x * FOLDS) % 1) * Math.PI);
    const roof = Math.min(y / 0.7, 1);
    const hem = Math.max(0, (y - 0.7) / 0.3);
    return v((x - 0.5) * (WIDTH + 0.08 * roof), -0.16 * roof - hem * (0.05 + 0.045 * bow), 0.26 * roof + 0.01 * bow);
  });
}

function counter(): Piece[] {
  const panels = (w: number, h: number) =>
    filled(w, h, down('#fffaf6', '#fff0ec')) +
    times(5, (i) =>
      box(w * (0.02 + i * 0.194), h * 0.14, w * 0.18, h * 0.7, 6, {
        fill: i % 2 ? '#ffe1ea' : '#ddf5ea',
        stroke: '#ffd6a8',
        'stroke-width': 0.7,
      }),
    ) +
    times(5, (i) => heart(w * (0.11 + i * 0.194), h * 0.48, 15, { fill: '#fff' }));
  const till = [
    ...roundBox(mint, [0.2, 0.09, 0.17], 0.02),
    ...placed({ y: 0.07, z: -0.02, lean: -18 }, roundBox(mint, [0.17, 0.12, 0.07], 0.02)),
    placed(
      { y: 0.098, z: 0.026, lean: -18 },
      rectangle(
        {
          paint: (w, h) =>
            box(0, 0, w, h, 1.5, { fill: '#fff4c4' }) + heart(w / 2, h / 2, h * 0.7, { fill: '#ff9fc0' }),
          glow: 0.6,
          detail: 2,
        },
        0.12,
        0.06,
      ),
    ),
  ];
  const vase = [
    lathe(
      ware('pearl'),
      rounded(
        [
          [0.024, 0.13],
          [0.03, 0.11],
          [0.05, 0.06],
          [0.032, 0],
        ],
        10,
      ),
      14,
    ),
    ...(
      [
        [0, 0.21, 0.02, 'pink'],
        [-0.055, 0.18, 0.01, 'peach'],
        [0.055, 0.185, 0.01, 'rose'],
        [0.01, 0.16, 0.05, 'pearl'],
      ] as const
    ).map(([x, y, z, name]) => placed({ x, y, z }, globe(ware(name), 0.037, 10))),
    placed({ y: 0.145 }, ball({ paint: '#a5dfbb' }, 0.06, 0.03, 0.05, 10)),
  ];
  return placed({ z: -1.05 }, [
    ...roundBox(white, [1.5, 0.72, 0.42], 0.03, { front: { paint: panels, detail: 1.2 }, back: null, bottom: null }),
    ...placed({ y: 0.72, z: 0.01 }, roundBox({ paint: '#ffd9b0' }, [1.6, 0.05, 0.5], 0.022, { back: null })),
    ...placed({ y: 0.77, x: -0.5, turn: 14 }, till),
    ...placed({ y: 0.77, x: 0.46 }, vase),
    ...placed({ y: 0.77, x: 0.6, z: 0.08 }, lipstick('rose')),
    ...placed({ y: 0.77, x: 0.66, z: 0.05 }, lipstick('pink')),
    ...placed({ y: 0.77, x: -0.66, z: 0.08 }, jar('pink', 'gold')),
  ]);
}

/** A round tree with blossoms in a pot. */
function tree(): Piece[] {
  const leaves = (w: number, h: number) =>
    filled(w, h, down('#c4f0cf', '#9fdcb4')) +
    times(46, (i) =>
      oval(((i * 37) % 100) * w * 0.01, ((i * 61) % 100) * h * 0.01, 2.6, 2, { fill: '#fff', opacity: 0.25 }),
    ) +
    times(15, (i) => flower(((i * 29 + 7) % 100) * w * 0.01, (20 + ((i * 47) % 62)) * h * 0.01, 9, i * 40));
  const pot = rounded(
    [
      [0.085, 0.17],
      [0.098, 0.165],
      [0.09, 0.14],
      [0.07, 0],
    ],
    10,
  );
  return [
    lathe(pink, pot, 18),
    placed({ y: 0.165, lean: -90 }, board({ paint: '#c9a38c' }, ellipse(0.085, 0.085, 18))),
    tube({ paint: '#d9b191' }, (t) => v(0.004 * Math.sin(t * 6), 0.16 + t * 0.24, 0), 0.012, { rings: 6 }),
    placed({ y: 0.5 }, ball({ paint: leaves, detail: 1.3 }, 0.15, 0.145, 0.14, 18)),
  ];
}
/** Leaves that hang down from the top of a cabinet. */
const vine = (w: number, h: number) =>
  times(9, (i) => {
    const x = w * (0.06 + i * 0.11);
    const length = h * (0.5 + 0.45 * Math.abs(Math.sin(i * 2.3)));
    return (
      path(`M${x},0 q3,${length / 2} 0,${length}`, contour('#8fd0a6', 0.8)) +
      times(Math.floor(length / 3.4), (k) =>
        oval(x + (k % 2 ? 2.2 : -1.6), 2 + k * 3.4, 2.5, 1.5, {
          fill: (i + k) % 3 ? '#a5e0b8' : '#c6f0cf',
          transform: `rotate(${k % 2 ? 35 : -35} ${x} ${2 + k * 3.4})`,
        }),
      )
    );
  });

const rug = (w: number) => {
  const r = w / 2;
  return (
    filled(w, w, '#fff') +
    disc(r, r, r * 0.92, { fill: round(['#ffeef4', '#ffdde8', '#ffcfe0']) }) +
    around(r, r, 24, heart(0, -r * 0.8, 6.5, { fill: '#fff' })) +
    // The doll's shadow.
    oval(r, r, 22, 18, { fill: round(['#a06bc0/.6', '#b784c8/.35', '#e7b0d0/0']) })
  );
};

/** Nail polish on a rack, a table with a lamp. */
function nailCorner(): Piece[] {
  const polish = (name: Ware): Piece[] => [
    lathe(
      ware(name),
      rounded(
        [
          [0.012, 0.05],
          [0.028, 0.045],
          [0.03, 0.01],
          [0.026, 0],
        ],
        8,
      ),
      10,
    ),
    lathe(
      white,
      [
        [0.001, 0.105],
        [0.011, 0.103],
        [0.014, 0.05],
      ],
      8,
    ),
  ];
  const names = namesOf(wares);
  const rack = [0, 1, 2].flatMap((row) =>
    placed({ y: row * 0.2 }, [
      ...placed({ y: -0.025 }, roundBox(white, [1.1, 0.025, 0.11], 0.01, { back: null })),
      ...inRow(0.118, ...Array.from({ length: 9 }, (_, i) => polish(names[(i + row * 3) % names.length]!))),
    ]),
  );
  const hand = (w: number, h: number) =>
    filled(w, h, down('#ffe3ee', '#fff4f0')) + heart(w / 2, h * 0.45, h * 0.7, { fill: '#ffb9d2' });
  return placed({ x: NAILS }, [
    ...placed({ z: WALL + 0.08, y: 1.25 }, rack),
    placed({ z: WALL + 0.02, y: 1.95 }, board({ paint: hand, detail: 1.4 }, ellipse(0.26, 0.2))),
    ...placed({ z: WALL + 0.35 }, roundBox(white, [1.3, 0.7, 0.4], 0.03, { back: null, bottom: null })),
    ...placed({ z: WALL + 0.36, y: 0.7 }, roundBox(pink, [1.4, 0.05, 0.48], 0.022, { back: null })),
    ...placed({ z: WALL + 0.42, y: 0.75, x: -0.5 }, polish('rose')),
    ...placed({ z: WALL + 0.42, y: 0.75, x: -0.41 }, polish('mint')),
    ...placed({ z: WALL + 0.4, y: 0.75, x: 0.5 }, present('lilac', 'gold', 0.15)),
    placed({ y: 0.012, lean: -90 }, board({ paint: rug }, ellipse(0.55))),
  ]);
}

const pieces: Piece[] = [
  placed({ z: WALL }, rectangle({ paint: wallpaper('#ffe9ee', '#fff3ea'), detail: 0.9 }, 4.4, 3.1)),
  placed({ z: WALL, x: NAILS }, rectangle({ paint: wallpaper('#efe6ff', '#fdeef8'), detail: 0.6 }, 4.4, 3.1)),
  placed({ lean: -90, z: 3.9 }, rectangle({ paint: tiles('#fff4ec', '#ffe2e2', 30), detail: 0.7 }, 4.4, 5.7)),
  placed({ lean: -90, z: 3.9, x: NAILS }, rectangle({ paint: tiles('#f9f2ff', '#ecdffb', 30), detail: 0.4 }, 4.4, 5.7)),
  ...placed({ y: 1.12, z: WALL }, archWindow(0.86, 1.04, 1.3)),
  placed({ y: 2.38, z: WALL + 0.02 }, awning()),
  ...placed({ x: -0.85, z: WALL + 0.2, turn: 10 }, leftCabinet),
  ...placed({ x: 0.85, z: WALL + 0.2, turn: -10 }, rightCabinet),
  ...[-0.87, 0.87].map((x) =>
    placed(
      { x, y: 1.74, z: WALL + 0.4 },
      rectangle({ paint: vine, see: 'through holes', isGhost: true, detail: 1.5 }, 0.7, 0.4),
    ),
  ),
  ...counter(),
  ...placed({ x: -0.54, z: -0.5 }, tree()),
  ...placed({ x: 0.54, z: -0.5 }, tree()),
  placed({ y: 0.012, lean: -90 }, board({ paint: rug, detail: 1.2 }, ellipse(0.58))),
  ...nailCorner(),
];

export default {
  name: 'map_03',
  cutout: '05',
  light: {
    mainStrength: 0.45,
    reach: 0.6,
    shades: ['#a05cc2', '#d99ad6', '#f8d6e6', '#ffffff'],
    lamps: [{ at: [0, 2, -1], color: '#ffdaa1', reach: 0.6, strength: 0.1 }],
  },
  parts: [{ node: 'map_03', pieces, picture: 'res/texture/room/shop.webp', size: 1600, material: 'lit' }],
  cameras: {
    // The doll's shoes are visible above the card of the game.
    MainCamera: { from: [0, 1, 3.9], to: [0, 0.68, 0], fieldOfView: 35 },
    LetterCamera: { from: [0, 1.1, 2.6], to: [0, 0.98, 0], fieldOfView: 35 },
    MeijiaCamera: { from: [NAILS, 1.2, 2.2], to: [NAILS, 1, 0], fieldOfView: 30 },
    MeijiaNpcCamera: { from: [NAILS, 1.1, 3.5], to: [NAILS, 0.88, 0], fieldOfView: 35 },
  },
  places: {
    MainNode: [0, 0, 0],
    LetterNode: [0, 1, 0.8],
    MeijiaNode: [NAILS, 0, 0],
    MeijiaNpcNode: [NAILS, 0, 0],
  },
} satisfies Room;
