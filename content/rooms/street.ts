/**
 * The street: a round plaza among small shops. The doll stands in its middle, at the origin. A camera flies once around
 * her, so the plaza is a full circle; the parts that only that flight shows have few pixels.
 */
import type { Triple } from '../../src/tables/types';
import { onOval } from '../art/arranged';
import { emoji } from '../art/items/emoji';
import { heart, softShadow, star4 } from '../art/motifs';
import { type Attributes, box, disc, each, filled, oval, path, ring, round, times } from '../art/svg';
import { tones } from '../kit/theme/color';
import { MAGIC_SECONDS, magicTurn } from '../models/clips/magicTurn';
import { degrees, dice, mix, pick, TURN } from '../models/shape/numbers';
import { v } from '../models/shape/vectors';
import { type Look, type Piece, placed } from './build/piece';
import type { Room } from './build/room';
import { board, ellipse, sheet } from './build/shapes';
import { flightPaths } from './town/flights';
import { bunting, flowerBed, glints, hedge, lamp, roseArch, tree } from './town/plants';
import { type ShopPlan, shop } from './town/shops';
import { farCastle, heaven, stars } from './town/sky';

const { pink, lilac, gold, mint, sky, rose, peach } = tones;

/** The shops are on a circle of this radius. */
const RING = 8;
const LAMPS = 6.2;
/** The middle of the plaza has a mosaic. */
const MOSAIC = 2.7;

/** A place on a circle around the doll, from which a thing faces her. 0 degrees is straight behind her. */
const onRing = (radius: number, angle: number) => ({
  x: Math.sin(degrees(angle)) * radius,
  z: -Math.cos(degrees(angle)) * radius,
  turn: -angle,
});

const SHOPS: readonly (ShopPlan & { readonly angle: number })[] = [
  {
    angle: -13.5,
    width: 2.3,
    height: 1.95,
    wall: pink,
    roof: lilac,
    awning: rose,
    sign: emoji('cupcake'),
    goods: [emoji('shortcake'), emoji('croissant'), emoji('doughnut')],
    detail: 1.5,
  },
  {
    angle: 13.5,
    width: 2.3,
    height: 2.1,
    wall: sky,
    roof: pink,
    awning: mint,
    sign: emoji('tulip'),
    goods: [emoji('bouquet'), emoji('potted-plant'), emoji('sunflower')],
    isMirrored: true,
    detail: 1.5,
  },
  {
    angle: -31,
    width: 2.2,
    height: 1.8,
    wall: mint,
    roof: peach,
    awning: lilac,
    sign: emoji('books'),
    goods: [emoji('open-book'), emoji('teddy-bear')],
  },
  {
    angle: 31,
    width: 2.2,
    height: 1.85,
    wall: lilac,
    roof: sky,
    awning: pink,
    sign: emoji('dress'),
    goods: [emoji('womans-hat'), emoji('ballet-shoes')],
    isMirrored: true,
  },
  {
    angle: -49,
    width: 2.3,
    height: 2.05,
    wall: gold,
    roof: rose,
    awning: sky,
    sign: emoji('soft-ice-cream'),
    goods: [emoji('ice-cream'), emoji('lollipop')],
    detail: 0.6,
  },
  {
    angle: 49,
    width: 2.3,
    height: 1.95,
    wall: peach,
    roof: mint,
    awning: rose,
    sign: emoji('musical-notes'),
    goods: [emoji('violin'), emoji('trumpet')],
    detail: 0.6,
  },
];

/** Eight petals in two colours, around the middle of a square whose half is `r`. */
const petalsIn = (r: number, one: string, other: string, edge: Attributes) =>
  times(8, (i) =>
    path('M0,0 C-34,-40 -26,-92 0,-104 C26,-92 34,-40 0,0Z', {
      transform: `translate(${r} ${r}) rotate(${(i / 8) * 360}) scale(${r / 260})`,
      fill: i % 2 ? other : one,
      ...edge,
    }),
  );

/** Slabs in rings around a rose of petals and hearts. */
function mosaic(w: number): string {
  const r = w / 2;
  const slabs = (radius: number, thick: number, count: number, fills: readonly string[]) =>
    times(count, (i) => {
      const from = (i / count) * TURN;
      const to = ((i + 1) / count) * TURN;
      const at = (angle: number, out: number) => `${r + Math.cos(angle) * out * r},${r + Math.sin(angle) * out * r}`;
      return path(`M${at(from, radius)} L${at(to, radius)} L${at(to, radius - thick)} L${at(from, radius - thick)}Z`, {
        fill: fills[i % fills.length],
        stroke: '#e6d3f3',
        'stroke-width': 1.4,
      });
    });
  const petals = petalsIn(r, '#ddd0fb', '#fbd0e4', { stroke: '#fffaff', 'stroke-width': 3 });
  const heartOf = (x: number, y: number, i: number) => heart(x, y, r * 0.09, { fill: i % 2 ? '#f9bcd9' : '#c9d8ff' });
  const hearts = onOval(r, r, r * 0.62, r * 0.62, 16, heartOf, 0.5);
  return [
    disc(r, r, r, { fill: '#fdf1fa' }),
    slabs(1, 0.12, 72, ['#efe0fb', '#fbe3f0', '#e2e6ff']),
    slabs(0.88, 0.11, 56, ['#fff8fd', '#f8ecfb']),
    slabs(0.53, 0.07, 28, ['#ffe9c9', '#fff6e6']),
    hearts,
    petals,
    disc(r, r, r * 0.1, { fill: '#ffe3a6', stroke: '#fff', 'stroke-width': 3 }),
    // The doll's shadow.
    oval(r, r, 20, 14, softShadow(0.36, 4, '#7a55c0')),
  ].join('');
}

/** A quarter of the cobbles from the mosaic to the shops. The chart runs around the plaza and outwards. */
function cobbles(w: number, h: number): string {
  const roll = dice(4);
  const rows = 15;
  const size = h / rows;
  const columns = Math.round(w / (size * 1.5));
  const fills = ['#f4e6fa', '#fbeaf4', '#ebe3fb', '#f9f0fb', '#e7e8fd'];
  const width = w / columns;
  return (
    filled(w, h, '#d9c6ee') +
    times(rows * columns, (i) => {
      const row = Math.floor(i / columns);
      const x = ((i % columns) - (row % 2 ? 0.75 : 0.25)) * width;
      const fill = pick(fills, roll);
      // The next quarter starts with the part that is cut off at the end of this one.
      return each([x, x + w], (left) => box(left + 1.5, row * size + 1.5, width - 3, size - 3, 6, { fill }));
    })
  );
}

function ground(): Piece[] {
  const OUTER = RING + 1.2;
  const quarters = [0, 1, 2, 3].map((quarter) =>
    sheet({ paint: cobbles, detail: 0.5 }, 12, 2, (x, down) => {
      const angle = ((quarter + x) / 4) * TURN;
      const radius = mix(OUTER, MOSAIC, down);
      return v(-Math.sin(angle) * radius, 0, Math.cos(angle) * radius);
    }),
  );
  const lawn = sheet({ paint: '#b5e6cc', detail: 0.05 }, 24, 1, (x, down) => {
    const radius = mix(20, OUTER, down);
    return v(-Math.sin(x * TURN) * radius, -0.01, Math.cos(x * TURN) * radius);
  });
  return [
    lawn,
    ...quarters,
    placed({ y: 0.004, lean: -90 }, board({ paint: mosaic, detail: 1.3 }, ellipse(MOSAIC + 0.02, MOSAIC + 0.02, 56))),
  ];
}

const built = SHOPS.map((plan) => ({ angle: plan.angle, ...shop(plan) }));
const lamps = [-9, 9, -40, 40, 100, -100, 180].map((angle) => ({ angle, ...lamp() }));
const far = farCastle(15, 5);
const flags = [
  { x: 0, y: 2.72, z: -7.3, turn: 0, ...bunting(3, 0.22) },
  { x: -2.9, y: 2.62, z: -6.7, turn: 24, ...bunting(2.9, 0.2) },
  { x: 2.9, y: 2.62, z: -6.7, turn: -24, ...bunting(2.9, 0.2) },
];

const solid: Piece[] = [
  ...ground(),
  ...built.flatMap(({ angle, solid: pieces }) => placed(onRing(RING, angle), pieces)),
  ...lamps.flatMap(({ angle, solid: pieces }) => placed(onRing(LAMPS, angle), pieces)),
  placed({ z: -15 }, far.solid),
  ...placed({ z: -7.9 }, roseArch(1.15, 1.75)),
  ...flags.map(({ solid: piece, ...place }) => placed(place, piece)),
  ...placed(onRing(6.4, -20), tree(0.95, pink, 3)),
  ...placed(onRing(6.4, 20), tree(1, mint, 5)),
  ...placed(onRing(6.6, -72), tree(1.2, pink, 7)),
  ...placed(onRing(6.6, 72), tree(1.15, rose, 8)),
  ...flowerBed(-13, -5, 2),
  ...flowerBed(5, 13, 4),
  // Only the flight around the doll shows these.
  ...[110, 140, 170, 200, 230, 260].flatMap((angle, i) => [
    ...placed(onRing(7.4, angle), hedge(4)),
    ...placed(onRing(7.9, angle + 12), tree(1.3, [pink, mint, lilac][i % 3]!, 20 + i)),
  ]),
  ...[90, -90].flatMap((angle) => placed(onRing(7.6, angle), hedge(3.6))),
];

/** Spots of light under the lamps. */
const pool: Look = {
  paint: (w) => disc(w / 2, w / 2, w / 2, { fill: round(['#ffcf8a/.5', '#ff9f8a/.16', '#ff9f8a/0']) }),
  see: 'as light',
  glow: 1,
  isGhost: true,
  detail: 0.2,
};
/** At night the mosaic shines by itself. */
function enchanted(w: number): string {
  const r = w / 2;
  const petals = petalsIn(r, '#8f8aff', '#ff8ac0', {
    'fill-opacity': 0.16,
    stroke: '#ffd9f4',
    'stroke-opacity': 0.6,
    'stroke-width': 2.2,
  });
  const stars = times(24, (i) => {
    const angle = ((i + 0.5) / 24) * TURN;
    const far = r * (i % 2 ? 0.69 : 0.81);
    return star4(r + Math.cos(angle) * far, r + Math.sin(angle) * far, r * 0.07, '#fff0b8', 0.8);
  });
  return (
    disc(r, r, r, { fill: round(['#d48cff/.34', '#8a6cff/.12', '#8a6cff/0']) }) +
    petals +
    ring(r, r, r * 0.46, '#e2b8ff', 2, { opacity: 0.5 }) +
    ring(r, r, r * 0.74, '#e2b8ff', 2, { opacity: 0.5 }) +
    stars
  );
}

const lights: Piece[] = [
  placed(
    { y: 0.02, lean: -90 },
    board({ paint: enchanted, see: 'as light', glow: 1, isGhost: true, detail: 0.5 }, ellipse(MOSAIC)),
  ),
  ...[-20, 20].map((angle, i) => placed(onRing(5.85, angle), placed({ y: 1.4 }, glints(26, 0.55, 0.55, 31 + i)))),
  placed({ y: 1.2, z: -7.75 }, glints(15, 0.6, 0.52, 35, true)),
  ...built.map(({ angle, lights: pieces }) => placed(onRing(RING, angle), pieces)),
  ...lamps.flatMap(({ angle, lights: pieces }) => [
    ...placed(onRing(LAMPS, angle), pieces),
    placed(onRing(LAMPS - 0.3, angle), placed({ y: 0.012, lean: -90 }, board(pool, ellipse(1.1, 1.1, 20)))),
  ]),
  placed({ z: -14.9 }, far.lights),
  ...flags.map(({ lights: piece, ...place }) => placed(place, piece)),
];

const HOME = { from: [0, 0.95, 4.9], to: [0, 0.79, 0], fieldOfView: 36 } as const;

/** Once around the doll, a little closer and lower on the way. She turns with it. */
const flight = (share: number) => {
  const angle = degrees(magicTurn(share));
  const near = Math.sin(share * Math.PI) ** 2;
  const radius = HOME.from[2] * (1 - 0.3 * near);
  const from: Triple = [Math.sin(angle) * radius, HOME.from[1] - 0.3 * near, Math.cos(angle) * radius];
  return { from, to: [0, HOME.to[1] + 0.12 * near, 0] as const };
};

export default {
  name: 'map_02',
  cutout: '06',
  light: {
    main: [-0.5, 0.8, 0.55],
    mainStrength: 0.5,
    reach: 0.9,
    shades: ['#8a6ad8', '#b79dec', '#e6d6fa', '#ffffff'],
    lamps: [],
  },
  parts: [
    { node: 'map_02', pieces: solid, picture: 'res/texture/room/street.webp', size: 1448, material: 'lit' },
    // The game turns the sky, which is in the map.
    {
      node: 'skybox',
      inside: 'map_02',
      pieces: [heaven()],
      picture: 'res/texture/room/street_sky.webp',
      size: 1024,
      material: 'lit',
    },
    {
      node: 'stars',
      inside: 'skybox',
      pieces: stars(),
      picture: 'res/texture/room/street_stars.webp',
      size: 256,
      material: 'unlit',
    },
    {
      node: 'lights',
      inside: 'map_02',
      pieces: lights,
      picture: 'res/texture/room/street_lights.webp',
      size: 1024,
      material: 'unlit',
    },
  ],
  cameras: {
    MainCamera: HOME,
    LaJiCamera: { from: [0, 0.98, 3.75], to: [0, 0.85, 0], fieldOfView: 36 },
    LingGanCamera1: { ...HOME, flight: { seconds: MAGIC_SECONDS, at: flight } },
  },
  places: { MainNode: [0, 0, 0] },
  groups: { HuDieNode: { places: { MoFaBang: [0, 0.22, 2] }, paths: flightPaths(HOME) } },
} satisfies Room;
