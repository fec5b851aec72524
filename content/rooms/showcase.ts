/**
 * The stage on which the doll shows an outfit: round, lit, and high above the clouds. She stands at the origin. The
 * background behind the clouds is a picture, "res/ui/bg/suit_bg.jpg".
 */
import type { Point } from '../../src/tables/types';
import { around } from '../art/arranged';
import { flower, heart, star4 } from '../art/motifs';
import { at, blur, disc, down, each, filled, oval, path, ring, round, times } from '../art/svg';
import { type Tone, tones } from '../kit/theme/color';
import { pick, seeded, TURN } from '../models/shape/numbers';
import { ringOf } from '../models/shape/ringOf';
import { v } from '../models/shape/vectors';
import { type Look, type Piece, placed } from './build/piece';
import type { Room } from './build/room';
import { ball, board, ellipse, globe, lathe, type Profile, rectangle, rounded, tube } from './build/shapes';

const gold: Look = { paint: '#ffdf94', glow: 0.7, detail: 0.4 };
const lamp: Look = { paint: '#fffbe6', glow: 1, isGhost: true };

/** The place where the doll stands: a rose window of marble. */
const marble = (w: number) => {
  const r = w / 2;
  return (
    filled(w, w, '#fff') +
    disc(r, r, r, { fill: round(['#fffaf2', '#fff0f0', '#ffdfe9', '#fbcfe2']) }) +
    around(r, r, 12, heart(0, -r * 0.72, r * 0.17, { fill: '#fff' })) +
    ring(r, r, r * 0.9, '#ffd98c', 1.3) +
    ring(r, r, r * 0.54, '#ffd98c', 0.9)
  );
};

/** The side of a step: scallops of gold on pink. */
const scallops = (count: number) => (w: number, h: number) =>
  filled(w, h, down('#ffd3df', '#ffb9d2')) +
  times(count, (i) => {
    const step = w / count;
    return oval((i + 0.5) * step, 0, step / 2, h * 0.62, { fill: '#fff6ee', stroke: '#ffc972', 'stroke-width': 0.8 });
  });

function step(radius: number, top: number, height: number, count: number): Piece[] {
  const edge = rounded(
    [
      [radius - 0.02, 0],
      [radius + 0.006, -0.006],
      [radius + 0.01, -0.02],
      [radius - 0.012, -0.032],
    ],
    8,
  );
  const side: Profile = [
    [radius - 0.014, -0.03],
    [radius - 0.014, -height],
  ];
  const lamps = Array.from({ length: count }, (_, i) => {
    const angle = ((i + 0.5) / count) * TURN;
    const x = Math.sin(angle) * (radius - 0.004);
    const z = Math.cos(angle) * (radius - 0.004);
    return z < -0.2 ? [] : placed({ x, y: -height * 0.66, z }, globe(lamp, 0.012, 8));
  });
  return placed({ y: top }, [
    lathe(gold, edge, 72),
    lathe({ paint: scallops(count), detail: 0.9 }, side, 72),
    ...lamps.flat(),
  ]);
}

const tread = (radius: number, inner: number, y: number) =>
  placed(
    { y, lean: -90 },
    board({ paint: '#ffdfe6', detail: 0.5 }, ellipse(radius, radius, 72), ellipse(inner, inner, 72)),
  );

/** A cloud of soft balls. */
function puff(seed: number, width: number): Piece[] {
  const roll = seeded(seed);
  return Array.from({ length: 7 }, (_, i) => {
    const side = i / 6 - 0.5;
    const size = width * (0.3 - Math.abs(side) * 0.26 + roll() * 0.05);
    const place = { x: side * width * 1.5, y: size * 0.35, z: (roll() - 0.5) * width * 0.35 };
    return placed(place, ball({ paint: '#fff6f6', glow: 0.5, detail: 0.25 }, size, size * 0.86, size, 18));
  });
}

/** The ring behind the doll, with flowers around its bottom half. */
const RING = { radius: 0.98, y: 0.98, z: -0.95 };
function moonGate(): Piece[] {
  const onRing = (radius: number) => (t: number) => v(Math.cos(t * TURN) * radius, Math.sin(t * TURN) * radius, 0);
  const WIDTH = 2.6;
  // Pale, so that the doll stands out more than the flowers.
  const petals = [tones.pink, tones.rose, tones.peach, tones.lilac, tones.gold].map(
    ({ light, main }): Tone => ({ light: '#fffaf6', main: light, deep: main, line: main }),
  );
  const garland = (w: number) => {
    const roll = seeded(7);
    type Place = [x: number, y: number, size: number, angle: number];
    const places = Array.from({ length: 84 }, (_, i): Place => {
      // Thick at the foot of the ring, thin at its shoulders.
      const side = i % 2 ? 1 : -1;
      const share = Math.floor(i / 2) / 41;
      const angle = (0.25 + side * (0.035 + share * 0.27)) * TURN;
      const spread = (roll() - 0.5) * 26 * (1 - share);
      const radius = RING.radius * 100 + spread;
      const middle = w / 2;
      return [middle + Math.cos(angle) * radius, middle + Math.sin(angle) * radius, 1 - share * 0.55, angle];
    });
    return (
      each(places, ([x, y, size, angle]) =>
        at(x, y, 1, (angle / TURN) * 360 + 60, oval(0, 0, 5 * size, 12 * size, { fill: down('#b9e8c0', '#8fd3ab') })),
      ) + each(places, ([x, y, size]) => flower(x, y, (11 + roll() * 8) * size, roll() * 72, pick(petals, roll)))
    );
  };
  const bulbs = Array.from({ length: 25 }, (_, i) => onRing(RING.radius)(0.04 + (i / 24) * 0.42)).map(({ x, y }) =>
    placed({ x, y, z: 0.04 }, globe(lamp, 0.018, 8)),
  );
  return placed({ y: RING.y, z: RING.z }, [
    tube({ paint: '#ffe2ea', glow: 0.45, detail: 0.4 }, onRing(RING.radius), 0.035, { rings: 96, sides: 10 }),
    placed({ z: 0.03 }, tube(gold, onRing(RING.radius - 0.03), 0.011, { rings: 96, sides: 6 })),
    placed({ z: 0.03 }, tube(gold, onRing(RING.radius + 0.03), 0.011, { rings: 96, sides: 6 })),
    ...bulbs,
    placed(
      { z: 0.07, y: -WIDTH / 2 },
      rectangle({ paint: garland, see: 'through holes', isGhost: true, glow: 0.75, detail: 1.5 }, WIDTH, WIDTH),
    ),
  ]);
}

/** Stars on strings that come from above the picture. */
const STRINGS = [
  [-0.82, 2.02, -0.6, 1],
  [-0.55, 2.24, -0.9, 0.7],
  [0.5, 2.16, -0.7, 0.8],
  [0.78, 1.9, -0.5, 1.1],
  [1.02, 2.2, -0.9, 0.8],
  [-1.08, 2.28, -1, 0.8],
];
const starOutline: Point[] = ringOf(10, (turn, i) => {
  const angle = turn + TURN / 4;
  const radius = i % 2 ? 0.026 : 0.052;
  return [Math.cos(angle) * radius, Math.sin(angle) * radius];
});
const strings = STRINGS.flatMap(([x, y, z, scale]) =>
  placed({ x, y, z }, [
    tube({ paint: '#fff1cf', glow: 1, isGhost: true, detail: 0.1 }, (t) => v(0, 2.4 - t * 2.4, 0), 0.003, {
      rings: 1,
      sides: 4,
    }),
    placed({ scale }, board({ paint: '#ffe9a8', glow: 1, isGhost: true }, starOutline)),
    placed({ y: 0.16 }, globe(lamp, 0.014, 8)),
    placed({ y: 0.3 }, globe(lamp, 0.01, 8)),
  ]),
);

/** Light that falls on the stage from above. It fades towards its top, which tall phones show. */
const beam = (w: number, h: number) =>
  path(`M${w * 0.4},${h * 0.02} H${w * 0.6} L${w * 0.88},${h} H${w * 0.12}Z`, {
    fill: down('#fffdf0/0', '#fffdf0/.5', '#fff6dc/.4', '#fff3e0/.2', '#fff/0'),
    filter: blur(7),
  }) +
  times(16, (i) =>
    star4(w * (0.2 + ((i * 37) % 60) / 100), h * (0.2 + ((i * 23) % 70) / 100), 4 + (i % 4) * 2, '#fff', 0.8),
  );

const pieces: Piece[] = [
  placed({ lean: -90 }, board({ paint: marble, detail: 1.6 }, ellipse(0.6, 0.6, 72))),
  ...step(0.62, 0, 0.13, 28),
  tread(0.86, 0.58, -0.13),
  ...step(0.88, -0.13, 0.13, 40),
  tread(1.14, 0.84, -0.26),
  ...step(1.16, -0.26, 0.16, 52),
  ...moonGate(),
  ...strings,
  ...placed({ x: -1.42, y: -0.6, z: 0.42 }, puff(3, 0.95)),
  ...placed({ x: 1.45, y: -0.62, z: 0.4 }, puff(5, 0.95)),
  ...placed({ x: -0.6, y: -0.7, z: 1.1 }, puff(8, 0.95)),
  ...placed({ x: 0.65, y: -0.71, z: 1.1 }, puff(11, 0.95)),
  ...placed({ x: -1.25, y: -0.3, z: -1.3 }, puff(13, 1.1)),
  ...placed({ x: 1.3, y: -0.32, z: -1.3 }, puff(17, 1.1)),
  ...placed({ y: -0.4, z: -1.4 }, puff(19, 1.2)),
];

export default {
  name: 'showcase',
  light: {
    mainStrength: 0.42,
    reach: 0.6,
    shades: ['#b8659f', '#e9a9cb', '#ffe3e4', '#ffffff'],
    lamps: [{ at: [0, 1.4, 0.5], color: '#ffd9a8', reach: 0.8, strength: 0.12 }],
  },
  parts: [
    { node: 'stage', pieces, picture: 'res/texture/room/showcase.webp', size: 1448, material: 'unlit' },
    {
      node: 'beam',
      pieces: [
        placed({ y: -0.1, z: -0.66 }, rectangle({ paint: beam, glow: 1, see: 'as mist', isGhost: true }, 1.9, 3)),
      ],
      picture: 'res/texture/room/showcase_beam.webp',
      size: 512,
      material: 'unlit',
    },
  ],
  // The panels have their own camera.
  cameras: {},
  places: {},
} satisfies Room;
