/** The makeup and bath room. The doll stands at the origin; her face is in the middle of the mirror with the lamps. */
import { inGrid, staggered } from '../art/arranged';
import { heart, softShadow } from '../art/motifs';
import { cloud, flowerBank, sky, sparkles } from '../art/scenes/nature';
import { box, disc, down, each, effect, filled, group, oval, path, round, scaled, times } from '../art/svg';
import { TURN } from '../models/shape/numbers';
import { v } from '../models/shape/vectors';
import { bottle, tiles } from './build/furniture';
import { inPairs, type Look, type Piece, placed, turnedOver } from './build/piece';
import type { Room } from './build/room';
import { ball, board, ellipse, globe, lathe, rectangle, roundBox, rounded, tube } from './build/shapes';
import { archWindow } from './build/window';

/**
 * The wall's pieces, the windows, the mirror and the washstand take their depth from here, while
 * the bath and the stool have fixed places.
 */
const WALL = -1.62;
/** Height of the mirror's middle. */
const MIRROR = 1.46;

const white: Look = { paint: '#fffaff' };
const gold: Look = { paint: '#ffdf8a', glow: 0.75 };
const pink: Look = { paint: '#fcd6e8' };
const lilac: Look = { paint: '#dccffb' };
const blue: Look = { paint: '#cfe2ff' };

/** Small tiles at the bottom, wallpaper at the top. */
const wallPaint = (w: number, h: number) => {
  // Has to stay a multiple of `TILE`, since the number of rows, 112 / 14 = 8, is not rounded. The
  // border at this height is hidden by the white strip that `pieces` puts from 1.09 to 1.15, so
  // both belong together.
  const TILED = 112;
  const TILE = 14;
  const top = h - TILED;
  return (
    filled(w, h, down('#d6e2fd', '#e3def9', '#f3e0f3')) +
    staggered(13, 10, 46, 27, 10, 8, (x, y) => heart(x, y, 5.5, { fill: '#fff', opacity: 0.5 })) +
    box(0, top, w, TILED, 0, { fill: down('#dfe7fd', '#e6e4fb') }) +
    inGrid(0.5, top + 0.5, TILE, TILE, Math.ceil(w / TILE), TILED / TILE, (x, y, index) =>
      box(x, y, TILE - 1, TILE - 1, 1.6, { fill: (index * 7) % 5 ? '#f3f4ff' : '#fbe3f1', opacity: 0.75 }),
    )
  );
};

/** The mirror, with lamps all around the doll's face. */
function mirror(): Piece[] {
  const RADIUS = 0.4;
  // Used for the painted glows on the ring as well as for the lamps. Both stand at half steps, (i
  // + 0.5) / 20 of the way around, so that each lamp can have its glow.
  const LAMPS = 20;
  const glass = (w: number, h: number) =>
    filled(w, h, down('#dfeaff', '#efe6ff', '#ffeaf5')) +
    path(`M${w * 0.1},${h * 0.56} L${w * 0.52},${h * 0.04} L${w * 0.66},${h * 0.08} L${w * 0.16},${h * 0.7}Z`, {
      fill: '#fff',
      opacity: 0.4,
    }) +
    path(`M${w * 0.24},${h * 0.8} L${w * 0.78},${h * 0.16} L${w * 0.83},${h * 0.2} L${w * 0.29},${h * 0.86}Z`, {
      fill: '#fff',
      opacity: 0.3,
    });
  const shining = (w: number, h: number) =>
    filled(w, h, down('#ffdcec', '#ffeef6', '#ffd3e6')) +
    times(LAMPS, (i) =>
      disc(((i + 0.5) * w) / LAMPS, h / 2, 5, { fill: round(['#fffbe0', '#fff3c8/.8', '#fff3c8/0']) }),
    );
  // Profile of the frame as if it lay on the floor, with height pointing towards the viewer once
  // `lean: 90` sets it upright. Its crest of 0.04 is at `RADIUS`, and the lamps sit there at
  // 0.045.
  const ring = rounded(
    [
      [RADIUS - 0.035, 0],
      [RADIUS - 0.03, 0.025],
      [RADIUS, 0.04],
      [RADIUS + 0.035, 0.025],
      [RADIUS + 0.045, 0],
    ],
    10,
  );
  // Runs backwards from the lamp's centre, so that it bridges the way from the lamp to the crest
  // of the ring.
  const socket = [
    [0.012, 0],
    [0.021, -0.004],
    [0.021, -0.012],
  ] as const;
  const lamp = [
    globe({ paint: '#fffbe6', glow: 1, isGhost: true }, 0.0165, 10),
    placed({ lean: 90 }, lathe(gold, socket, 10)),
  ];
  // Counts in whole turns, starting at the right, with 0.25 at the top. The gold tube uses the
  // point as it is; the lamps take only x and y and set their own depth.
  const onRing = (turn: number, radius: number) =>
    v(Math.cos(turn * TURN) * radius, Math.sin(turn * TURN) * radius, 0.02);
  // The white strip on the wall passes behind the lower part of the mirror and comes forward to
  // 0.045. At 0.05 the mirror just clears it; any closer, the strip would cut through the glass.
  return placed({ y: MIRROR, z: WALL + 0.05 }, [
    placed({ z: 0.008 }, board({ paint: glass, glow: 0.75, detail: 1.6 }, ellipse(RADIUS))),
    placed({ lean: 90 }, lathe({ paint: shining, detail: 1.8 }, ring, 64)),
    tube(gold, (t) => onRing(t, RADIUS - 0.034), 0.007, { rings: 64, sides: 6 }),
    ...Array.from({ length: LAMPS }, (_, i) => onRing((i + 0.5) / LAMPS, RADIUS + 0.005)).flatMap(({ x, y }) =>
      placed({ x, y, z: 0.045 }, lamp),
    ),
  ]);
}

function washstand(): Piece[] {
  const door = (x: number, w: number, h: number) =>
    box(x, h * 0.1, w, h * 0.8, 5, { fill: '#fdeaf4', stroke: '#f5cfe3', 'stroke-width': 0.8 });
  // All widths are shares of the front: the doors fill 0.04 to 0.48 and 0.52 to 0.96, and the
  // knobs sit near the edges where they meet.
  const doors = (w: number, h: number) =>
    filled(w, h, down('#fffaff', '#f9effb')) +
    door(w * 0.04, w * 0.44, h) +
    door(w * 0.52, w * 0.44, h) +
    each([0.455, 0.545], (x) => disc(w * x, h * 0.32, 1.6, { fill: '#ffd76e' }));
  const chest = roundBox(white, [1.36, 0.74, 0.46], 0.03, {
    front: { paint: doors, detail: 1.3 },
    back: null,
    bottom: null,
  });
  // The slab ends at 0.795, and bottles and towels start at 0.79, sunk in slightly so that none
  // seems to float. Each towel begins where the one below ends, 0.79, 0.835 and 0.875, so a
  // thicker one moves those above it.
  return placed({ z: WALL + 0.26 }, [
    ...chest,
    ...placed({ y: 0.74, z: 0.01 }, roundBox({ paint: '#fff3f9' }, [1.46, 0.055, 0.52], 0.024, { back: null })),
    ...placed({ y: 0.79, x: -0.52 }, bottle(pink, gold, 0.045, 0.15)),
    ...placed({ y: 0.79, x: -0.41, z: 0.06 }, bottle(lilac, gold, 0.035, 0.1)),
    ...placed({ y: 0.79, x: 0.43, z: 0.04 }, bottle(blue, gold, 0.04, 0.12)),
    // Towels.
    ...placed({ y: 0.79, x: 0.54 }, roundBox(pink, [0.17, 0.045, 0.13], 0.018)),
    ...placed({ y: 0.835, x: 0.54 }, roundBox(white, [0.16, 0.04, 0.125], 0.018)),
    ...placed({ y: 0.875, x: 0.54 }, roundBox(lilac, [0.15, 0.04, 0.12], 0.018)),
  ]);
}

function bath(): Piece[] {
  const tub = (w: number, h: number) =>
    filled(w, h, down('#fff', '#fff', '#fdeef7')) + box(0, h * 0.3, w, 1, 0, { fill: '#ffdf8a' });
  // Goes from the inner lip over the rim at 0.54 and down the outside. The tub has no inside,
  // which is why the water has to close it.
  const outline = rounded(
    [
      [0.33, 0.5],
      [0.39, 0.54],
      [0.43, 0.5],
      [0.4, 0.36],
      [0.3, 0.14],
      [0.22, 0.06],
    ],
    14,
  );
  // Position and size of each heap. They are flattened to 0.8 of their height and start below the
  // water at 0.47, so their undersides don't show.
  const foam = [
    [-0.2, 0.49, 0.1, 0.11],
    [0.02, 0.52, 0.14, 0.14],
    [0.22, 0.48, 0.04, 0.11],
    [-0.08, 0.49, -0.1, 0.12],
    [0.14, 0.49, -0.12, 0.11],
    [-0.3, 0.47, -0.04, 0.09],
  ] as const;
  // The tub is squeezed to 0.72 in depth, which makes its opening 0.33 by about 0.24. The water
  // measures 0.36 by 0.26 and so reaches under the lip all around. Change the outline or the
  // squeeze and the water must follow.
  return placed({ x: -1.02, z: -0.85, turn: 12 }, [
    lathe({ paint: tub }, outline, 32, 0.72),
    placed({ y: 0.47, lean: -90 }, board({ paint: '#eaf1ff' }, ellipse(0.36, 0.26))),
    ...foam.map(([x, y, z, size]) =>
      placed({ x, y, z }, ball({ paint: '#fffdff', glow: 0.35 }, size, size * 0.8, size, 14)),
    ),
    ...inPairs(placed({ x: 0.2, y: 0.04, z: 0.1 }, ball(gold, 0.035, 0.045, 0.035, 10))),
  ]);
}

/** A stool with towels on it. */
function stool(): Piece[] {
  const pleats = (w: number, h: number) =>
    filled(w, h, down('#fde0ee', '#f8cce2')) +
    times(24, (i) => box((i * w) / 24, h * 0.25, 0.7, h, 0, { fill: '#fff', opacity: 0.6 }));
  // Closed at the top and open below, where it stands near the floor. The seat is 0.4 high, which
  // is where the first towel starts; the second follows at 0.46.
  const outline = rounded(
    [
      [0.001, 0.4],
      [0.16, 0.395],
      [0.215, 0.35],
      [0.21, 0.12],
      [0.2, 0.02],
    ],
    14,
  );
  return placed({ x: 0.98, z: -0.72 }, [
    lathe({ paint: pleats }, outline, 28),
    ...placed({ y: 0.4 }, roundBox(white, [0.26, 0.06, 0.2], 0.026)),
    ...placed({ y: 0.46 }, roundBox(lilac, [0.24, 0.055, 0.19], 0.024)),
  ]);
}

/**
 * The shadow is painted last, in the middle, because the rug is centred on the origin where the
 * doll stands.
 */
const rug = (w: number) => {
  const r = w / 2;
  return (
    filled(w, w, '#fff') +
    disc(r, r, r * 0.9, { fill: round(['#fff1f8', '#fde0ee', '#f9d3e7']) }) +
    // The doll's shadow.
    oval(r, r, 15, 11, softShadow(0.34, 3, '#8a62c9'))
  );
};

/**
 * Lifts every colour towards white: black becomes 0.43 and white 0.98, so the flowers stay soft
 * against the window. SVG filters calculate in linear light unless told otherwise, and the same
 * numbers would then give other colours, hence the sRGB setting.
 */
const pale = effect('pale', (id) => {
  const channels = each(['R', 'G', 'B'], (name) => `<feFunc${name} type="linear" slope=".55" intercept=".43"/>`);
  return `<filter id="${id}" color-interpolation-filters="sRGB"><feComponentTransfer>${channels}</feComponentTransfer></filter>`;
});
/**
 * Drawn on a sheet 300 wide and scaled to fit. The height is converted to the same measure first:
 * a picture of 42 by 17 becomes 300 by about 121, which puts the bank at 87.
 */
const blossoms = (w: number, h: number) =>
  scaled(w / 300, group({ filter: pale }, flowerBank(9, 20, 280, (300 * h) / w - 34, 74)));

/**
 * The floor runs from z 3.9 back to -1.7, a little behind the wall, so the corner stays closed.
 * The flowers stand 0.12 in front of the wall, before the windows.
 */
const pieces: Piece[] = [
  placed({ z: WALL }, rectangle({ paint: wallPaint, detail: 1.25 }, 4.6, 2.9)),
  ...placed({ z: WALL + 0.02, y: 1.09 }, roundBox(white, [4.6, 0.06, 0.05], 0.022, { back: null })),
  ...placed({ z: WALL + 0.02 }, roundBox(white, [4.6, 0.13, 0.05], 0.022, { back: null })),
  placed({ lean: -90, z: 3.9 }, rectangle({ paint: tiles('#f2ecfd', '#dfd6fa', 28), detail: 0.7 }, 4.6, 5.6)),
  ...[-1.02, 1.02].flatMap((x) => [
    ...placed({ x, y: 1.32, z: WALL }, archWindow(0.46, 0.86)),
    placed(
      { x, y: 1.34, z: WALL + 0.12 },
      rectangle({ paint: blossoms, see: 'through holes', isGhost: true, glow: 0.5, detail: 1.6 }, 0.42, 0.17),
    ),
  ]),
  ...mirror(),
  ...washstand(),
  ...bath(),
  ...stool(),
  placed({ y: 0.012, lean: -90 }, board({ paint: rug, detail: 1.2 }, ellipse(0.55))),
];

/** The sky all around the horizon, for films that hide the room. */
function heaven(): Piece {
  // The landscape is laid out 1600 wide and scaled to the real width, so clouds and sparkles keep
  // their places at any picture size.
  const view = (w: number, h: number) =>
    scaled(
      w / 1600,
      sky(1600, (1600 * h) / w),
      cloud(300, 420, 120),
      cloud(900, 470, 150),
      cloud(1400, 430, 120),
      sparkles(5, 60, 1600, 400),
    );
  // Nearly a circle with a radius of 12, as 8.5 and 8.5 lie 12.02 from the middle. It has to
  // enclose the furthest camera, which stands at z 6.5.
  const ball = rounded(
    [
      [0.01, 12],
      [8.5, 8.5],
      [12, 0],
      [8.5, -8.5],
      [0.01, -12],
    ],
    12,
  );
  // The cameras are inside the ball, so its surface has to face inwards, the other way round from
  // the room's other turned shapes.
  return turnedOver(lathe({ paint: view, glow: 1 }, ball, 24));
}

/**
 * The sky is a part with its own node and picture, so it can stay when the room is hidden. The
 * lamp takes its height from `MIRROR` and moves with the mirror. The butterfly's curve ends on its
 * first point; move one and the other must follow, or the circle breaks.
 */
export default {
  name: 'map_01',
  light: {
    mainStrength: 0.45,
    reach: 0.6,
    shades: ['#7c5cd2', '#b195e9', '#e0ccf8', '#ffffff'],
    lamps: [{ at: [0, MIRROR, -1.1], color: '#ffdaa1', reach: 0.5, strength: 0.12 }],
  },
  parts: [
    // The game replaces standard materials with its own, which it can dim.
    { node: 'map_01', pieces, picture: 'res/texture/room/bathroom.webp', size: 1448, material: 'lit' },
    { node: 'skybox', pieces: [heaven()], picture: 'res/texture/room/sky.webp', size: 512, material: 'unlit' },
  ],
  cameras: {
    MainCamera: { from: [0, 1.1, 3.5], to: [0, 0.88, 0], fieldOfView: 35 },
    SkincareCamera: { from: [0, 1.33, 3.01], to: [0, 1.327, 0], fieldOfView: 16 },
    RoomCameraMid: { from: [0, 1.16, 4.6], to: [0, 0.945, 0], fieldOfView: 22 },
    RoomCameraFar: { from: [0, 1.1, 6.5], to: [0, 0.45, 0], fieldOfView: 28 },
  },
  places: { MainNode: [0, 0, 0], SkincareNode: [0, 0, 0], RoomNode: [0, 0, 0], gemstone: [0, 0.9, 0] },
  paths: {
    // The butterfly circles in front of the doll's face, where the camera of the skincare sees it on the narrowest
    // screen.
    ButterflyCurve: [
      [-0.12, 1.2, 0.3],
      [-0.125, 1.38, 0.3],
      [-0.07, 1.5, 0.3],
      [0.06, 1.52, 0.3],
      [0.125, 1.42, 0.3],
      [0.1, 1.3, 0.3],
      [0, 1.19, 0.3],
      [-0.12, 1.2, 0.3],
    ],
  },
} satisfies Room;
