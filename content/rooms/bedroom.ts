/**
 * The hub's room. The doll stands at (0.06, 0.12, -1.12), 3.5 m in front of the camera. It is a stage set, and looks
 * right only from there.
 */

import type { Point } from '../../src/tables/types';
import { staggered } from '../art/arranged';
import { heart } from '../art/motifs';
import { box, contour, disc, down, filled, oval, path, ring, round, times } from '../art/svg';
import { degrees } from '../models/shape/numbers';
import { ringOf } from '../models/shape/ringOf';
import { path as curve, v } from '../models/shape/vectors';
import { curtain, cushion, nest, rabbit, swag } from './build/furniture';
import { inPairs, type Look, type Piece, placed } from './build/piece';
import type { Room } from './build/room';
import { ball, board, ellipse, globe, lathe, rectangle, roundBox, rounded, sheet } from './build/shapes';
import { archWindow } from './build/window';

const MIDDLE = 0.06;
const WALL = -4.2;
/** The z at which the doll stands. */
const STAGE = -1.12;

const white: Look = { paint: '#fdf7ff' };
const lilac: Look = { paint: '#dccdfb' };
const pink: Look = { paint: '#fbdcec' };

const wallpaper = (w: number, h: number) =>
  filled(w, h, down('#f1e3fb', '#f7e6f6', '#fbe8f0')) +
  times(Math.ceil(w / 22), (i) => box(i * 22, 0, 11, h, 0, { fill: '#fff', opacity: 0.22 })) +
  staggered(16.5, 12, 44, 32, 9, 10, (x, y) => heart(x, y, 6, { fill: '#fff', opacity: 0.45 }));

const planks = (w: number, h: number) =>
  filled(w, h, down('#e6d8fa', '#eaddf8', '#efe2f6')) +
  times(
    Math.ceil(w / 18),
    (i) =>
      box(i * 18, 0, 18, h, 0, { fill: i % 2 ? '#fff' : '#d9c6f5', opacity: 0.16 }) +
      box(i * 18, 0, 0.5, h, 0, { fill: '#c9b2ee', opacity: 0.5 }),
  );

const cloth = (top: string, bottom: string, hem: number) => (w: number, h: number) =>
  filled(w, h, down(top, bottom)) + box(0, h - hem, w, hem, 0, { fill: '#fff' });

const quilting = (w: number, h: number) =>
  filled(w, h, down('#f3ecff', '#ebe1fe')) +
  staggered(0, 0, 16, 14, 10, 6, (x, y) => {
    const seam = contour('#c9b6f2', 0.7, { opacity: 0.7 });
    return (
      path(`M${x - 8},${y} L${x},${y - 14} L${x + 8},${y} L${x},${y + 14}Z`, seam) +
      disc(x, y - 14, 1, { fill: '#fff' })
    );
  }) +
  box(0, h - 9, w, 9, 0, { fill: '#fff', opacity: 0.9 }) +
  times(Math.ceil(w / 6), (i) => disc(i * 6 + 3, h - 9, 3, { fill: '#fff', opacity: 0.9 }));

const rug = (w: number, h: number) => {
  const r = w / 2;
  return (
    filled(w, h, '#fff') +
    disc(r, r, r * 0.93, { fill: round(['#fde3f0', '#f9d3e8', '#f6cbe4']) }) +
    ring(r, r, r * 0.8, '#fff', 1.4, { 'stroke-dasharray': '4 3' }) +
    // The doll's shadow while she stands there, and a pattern when she sleeps.
    oval(r, r, 24, 22, { fill: round(['#c77fc0/.75', '#d98fc4/.5', '#f0aed2/0']) })
  );
};

const wall = [
  rectangle({ paint: wallpaper }, 2.6, 3.1),
  ...placed({ y: 0.95 }, archWindow(1.5, 1.5, 1.5)),
  ...placed({ z: 0.03 }, roundBox(white, [2.6, 0.16, 0.05], 0.02, { back: null })),
];

/** The bed, whose head is a shell. */
function bed(): Piece[] {
  const shell = Array.from({ length: 49 }, (_, i): Point => {
    const angle = Math.PI * (i / 48);
    const radius = 0.7 + 0.035 * Math.abs(Math.sin(angle * 4.5));
    return [Math.cos(angle) * radius, 0.28 + Math.sin(angle) * radius * 0.68];
  });
  const ribs = (w: number, h: number) =>
    filled(w, h, down('#fde3f0', '#fbd8ea')) +
    times(8, (i) => {
      const angle = (Math.PI * (i + 1)) / 9;
      const way = `l${Math.cos(angle) * w * 0.5},${-Math.sin(angle) * h}`;
      return path(`M${w / 2},${h} ${way}`, { stroke: '#fff', 'stroke-width': 2, opacity: 0.8 });
    });
  /** The quilt hangs over the foot and the sides. */
  const quilt = sheet({ paint: quilting, detail: 1.2 }, 24, 20, (x, y) => {
    const aside = x * 2 - 1;
    const along = y * 1.25;
    const overFoot = Math.max(0, along - 0.86);
    const overSide = Math.max(0, Math.abs(aside) - 0.86) / 0.14;
    return v(
      aside * 0.69 + Math.sign(aside) * overSide * 0.02,
      0.49 - overFoot * 0.95 - overSide * 0.24 + 0.012 * Math.sin(x * 40) * Math.min(1, overFoot * 6),
      -0.84 + Math.min(along, 0.86) + 0.05 * Math.min(1, overFoot * 12),
    );
  });
  return [
    placed({ z: -1.28, y: 0.12 }, board({ paint: ribs }, [...shell, [-0.7, 0], [0.7, 0]])),
    ...placed({ z: -0.62 }, roundBox(white, [1.34, 0.3, 1.3], 0.06, { back: null, bottom: null })),
    ...placed(
      { z: -0.62, y: 0.26 },
      roundBox({ paint: '#fffaff' }, [1.28, 0.2, 1.26], 0.09, { back: null, bottom: null }),
    ),
    quilt,
    ...inPairs(placed({ x: 0.34, y: 0.44, z: -1.08, lean: -24 }, cushion(white, 0.5, 0.36, 0.2))),
    ...placed({ x: -0.3, y: 0.45, z: -0.92, lean: -28, tilt: 6 }, cushion(pink, 0.32, 0.26, 0.15)),
    ...placed({ x: 0.3, y: 0.45, z: -0.92, lean: -28, tilt: -6 }, cushion(lilac, 0.32, 0.26, 0.15)),
    // The gemstone floats in front of the bed, and from the camera it seems to lie there.
    placed({ y: 0.48, z: -0.5 }, nest(pink, 0.19, 0.06)),
  ];
}

const drapes = [
  ...inPairs(
    placed({ x: 0.62, z: 1.75 }, curtain({ paint: cloth('#ddd0fb', '#d6c6f9', 3), detail: 0.6 }, 0, 1.3, 2.6, 7)),
  ),
  placed({ y: 2.42, z: 1.85 }, swag({ paint: cloth('#e8deff', '#ddd0fb', 4) }, 3.6, 5, 0.24)),
];

const stage = [
  placed({ y: 0.12, lean: -90 }, board({ paint: rug, detail: 1.6 }, ellipse(0.465, 0.465, 56))),
  lathe(
    {
      paint: (w, h) => filled(w, h, down('#fff', '#fdeef7')) + box(0, h * 0.42, w, h * 0.12, 0, { fill: '#f9c9e0' }),
    },
    rounded(
      [
        [0.45, 0.118],
        [0.485, 0.105],
        [0.492, 0.06],
        [0.485, 0.01],
        [0.47, 0],
      ],
      8,
    ),
    56,
  ),
];

/** A round hatbox with a bow on its lid. */
function hatbox(): Piece[] {
  const stripes = (w: number, h: number) =>
    filled(w, h, '#f7ebff') + times(24, (i) => box((i * w) / 24, 0, w / 48, h, 0, { fill: '#e3d3fb' }));
  const side = [
    [0.13, 0.15],
    [0.13, 0],
  ] as const;
  const lid = [
    [0.002, 0.2],
    [0.13, 0.198],
    [0.14, 0.19],
    [0.14, 0.145],
    [0.13, 0.143],
  ] as const;
  return [
    lathe({ paint: stripes, detail: 1.5 }, side, 28),
    lathe(white, lid, 28),
    ...inPairs(placed({ x: 0.045, y: 0.235, tilt: 24 }, ball(pink, 0.045, 0.026, 0.03, 12))),
    placed({ y: 0.222 }, ball(pink, 0.02, 0.02, 0.024, 10)),
  ];
}

/**
 * Violet air between the doll and the room: by day it makes her stand out, by night it is the glow of the gemstone. It
 * bends forward over the floor, so that it has no visible end.
 */
function air(): Piece {
  const TOP = 2.9;
  const GEM = 0.815;
  const violet = (w: number, h: number) => {
    const middle = (TOP - GEM) * 100;
    return (
      box(0, 0, w, h, 0, { fill: '#9466ff', opacity: 0.15 }) +
      oval(w / 2, middle, 105, 100, { fill: round(['#e3c8ff/.3', '#cba6ff/.16', '#b48cff/.06', '#a98aff/0']) })
    );
  };
  const line = curve(
    [v(0, TOP, 0), v(0, 1.6, 0), v(0, 0.5, 0), v(0, 0.1, 0.12), v(0, 0.015, 0.5), v(0, 0.015, 2.2)],
    25,
  );
  return sheet({ paint: violet, glow: 1, see: 'as mist', detail: 0.3 }, 1, 24, (x, down) => {
    const place = line[Math.round(down * 24)]!;
    return v((x - 0.5) * 3.8, place.y, place.z);
  });
}
const glow = (w: number, h: number) =>
  oval(w / 2, h / 2, w / 2, h / 2, { fill: round(['#ffe9a8/.6', '#ffdf9a/.24', '#ffd588/.07', '#ffd588/0']) });

/** The lights that stay bright when the game dims the room at night. */
function nightLights(): Piece[] {
  const rays = ringOf(8, (angle, i): Point => {
    const radius = i % 2 ? 0.22 : 1;
    return [Math.sin(angle) * radius, Math.cos(angle) * radius];
  });
  const stars = [
    [-0.52, 1.98, 0.034],
    [-0.36, 2.16, 0.022],
    [-0.6, 1.7, 0.02],
    [-0.2, 2.3, 0.03],
    [0.24, 2.24, 0.026],
    [0.46, 2.1, 0.036],
    [0.58, 1.84, 0.022],
    [0.4, 1.72, 0.018],
    [-0.42, 1.5, 0.018],
    [0.62, 1.52, 0.024],
  ];
  const lamp = [
    globe({ paint: '#fff4c4', glow: 1 }, 0.014, 8),
    placed({ y: -0.1, z: 0.02 }, rectangle({ paint: glow, glow: 1, see: 'as mist' }, 0.2, 0.2)),
  ];
  const onArch = Array.from({ length: 13 }, (_, i) => degrees(i * 15));
  const onStage = Array.from({ length: 15 }, (_, i) => i * 14 - 98);
  return [
    placed({ z: 2.1 }, air()),
    ...stars.map(([x, y, scale]) => placed({ x, y, z: 0.02, scale }, board({ paint: '#fffdf0', glow: 1 }, rays))),
    ...onArch.flatMap((angle) =>
      placed({ x: Math.cos(angle) * 0.78, y: 1.7 + Math.sin(angle) * 0.78, z: 0.075 }, lamp),
    ),
    ...placed(
      { z: STAGE - WALL, y: 0.06 },
      onStage.flatMap((turn) => placed({ turn }, placed({ z: 0.492, scale: 0.6 }, lamp))),
    ),
  ];
}

const pieces = placed({ x: MIDDLE }, [
  ...placed({ z: WALL }, [...wall, ...drapes]),
  ...placed({ z: WALL + 1.35 }, bed()),
  ...placed({ z: STAGE }, stage),
  placed({ lean: -90 }, rectangle({ paint: planks, detail: 0.8 }, 3.8, 4.4)),
  ...placed(
    { x: -0.49, z: -1.55, turn: 24, scale: 0.6 },
    rabbit({ paint: '#fffafd' }, { paint: '#fbc9de' }, { paint: '#6b4a86' }),
  ),
  ...placed({ x: 0.5, z: -1.66, turn: -10 }, hatbox()),
]);

export default {
  name: 'MainScene',
  light: {
    mainStrength: 0.45,
    reach: 0.7,
    shades: ['#7c5cd2', '#b195e9', '#e4d0f6', '#ffffff'],
    lamps: [
      { at: [MIDDLE, 1.7, WALL + 0.5], color: '#ffdea1', reach: 0.7, strength: 0.16 },
      { at: [MIDDLE, 1.2, -1.6], color: '#ffe7c6', reach: 0.6, strength: 0.08 },
    ],
  },
  parts: [
    { node: 'bj', pieces, picture: 'res/texture/room/bedroom.webp', size: 1448, material: 'unlit' },
    {
      node: 'lights',
      pieces: placed({ x: MIDDLE, z: WALL }, nightLights()),
      picture: 'res/texture/room/bedroom_lights.webp',
      size: 256,
      material: 'unlit',
    },
  ],
  cameras: { MainCamera: { from: [MIDDLE, 1.14, 2.36], to: [MIDDLE, 0.882, STAGE], fieldOfView: 35 } },
  places: {
    // The doll's gate of light. The curtains would cut its rays if they hung in front of it.
    menEffect: [MIDDLE, 1.4, WALL + 2.05],
    gemstone: [MIDDLE, 0.815, WALL + 2.2],
  },
} satisfies Room;
