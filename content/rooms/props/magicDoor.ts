/**
 * The door through which human characters come: an arch of pearls and blossoms between clouds, with a dawn sky behind
 * its two leaves. Clips move all of it with the node "men", and inside that the leaves and the star on top.
 */
import type { ModelFile } from '../../../src/platform/files3d/write';
import type { Point } from '../../../src/tables/types';
import { star4 } from '../../art/motifs';
import { box, contour, down, filled, oval, path, round, times } from '../../art/svg';
import { inRoom, stream } from '../../effects/kit';
import { smallWings } from '../../films/things/forms';
import { tones } from '../../kit/theme/color';
import type { Skeleton } from '../../models/doll/bones';
import { animator, modelOf } from '../../models/file/model';
import type { Drawing } from '../../models/file/pictures';
import { ball, flower, sheet, tube } from '../../models/shape/forms';
import { clamp, mix, seeded, smooth, TURN } from '../../models/shape/numbers';
import { Shape } from '../../models/shape/Shape';
import { type Vector3, v } from '../../models/shape/vectors';
import { shapeOf } from '../build/piece';
import { arch, board } from '../build/shapes';
import { withLights } from './lights';
import { type Move, motion } from './motion';
import type { Props } from './props';
import { GOLD, Ramps, shadesOf } from './ramps';
import { type Cut, stone } from './stones';

/** The size of the opening. */
const WIDTH = 1.06;
const HEIGHT = 1.84;
const HALF = WIDTH / 2;
/** The door is so far behind the character that its open leaves don't touch her skirt or her wings. */
export const DOOR_Z = -0.75;
const SKY_DEPTH = 1.7;
const FRONT = v(0, 0, 1);
const CREST = v(0, HEIGHT + 0.17, DOOR_Z + 0.1);

type Side = -1 | 1;
const SIDES: readonly Side[] = [-1, 1];
const leafName = (side: Side) => (side < 0 ? 'leafLeft' : 'leafRight');

const skeleton: Skeleton = {
  men: { place: v(0, 0, DOOR_Z), parent: null },
  leafLeft: { place: v(-HALF, 0, DOOR_Z + 0.05), parent: 'men' },
  leafRight: { place: v(HALF, 0, DOOR_Z + 0.05), parent: 'men' },
  crest: { place: CREST, parent: 'men' },
};

const doorRamps = new Ramps(
  {
    pearl: ['#c9b4f0', '#efe4ff', '#ffffff'],
    leaf: [tones.lilac.deep, tones.lilac.main, '#e9c8fb', '#ffe3f1'],
    glass: [tones.sky.main, tones.sky.light, '#ffffff'],
    gold: GOLD,
    pink: [...shadesOf(tones.pink), '#ffffff'],
    mint: shadesOf(tones.mint),
    cloud: ['#bfa6f0', '#d9c6f7', '#f8e6fc', '#ffffff'],
  },
  tones.lilac.line,
);
const DOOR_PICTURE = 'res/texture/prop/tmzm.webp';
const SKY_PICTURE = 'res/texture/prop/tmzm_sky.webp';

/** The view through the open door, in centimetres. It is brightest behind the character, so her hair stands out. */
function doorSky(): Drawing {
  const width = WIDTH * 100;
  const height = HEIGHT * 100;
  const roll = seeded(7);
  const rainbow = [tones.pink, tones.gold, tones.mint, tones.sky].map(({ light }, band) =>
    oval(width / 2, 150, 66 - band * 4, 62 - band * 4, contour(light, 4.2)),
  );
  const clouds = (y: number, fill: string) =>
    times(7, (i) => oval(i * 18 - 2, y + roll() * 9, 15, 11, { fill })) + box(0, y + 6, width, 60, 0, { fill });
  const body = [
    filled(width, height, down('#8168dc', '#b597f4', '#f7b9e6', '#ffdfe0', '#fff4dc')),
    oval(width / 2, 66, 52, 66, { fill: round(['#fff/.8', '#ffeaf8/.4', '#ffeaf8/0']) }),
    ...rainbow,
    times(46, () => star4(roll() * width, roll() * 105, 1.5 + 6 * roll() ** 3, roll() < 0.3 ? '#fff0a8' : '#fff')),
    path('M27,17 A8.5,8.5 0 1 0 36,29 A7,7 0 0 1 27,17Z', { fill: '#fff3b8' }),
    clouds(146, '#f6dcfa'),
    clouds(160, '#fffafd'),
  ];
  return { width, height, pixels: 384, body: body.join('') };
}

/** A place on the arch, from its left foot, 0, to its right foot, 1, and `out` metres outside the opening. */
function onArch(share: number, out: number, z: number): Vector3 {
  const post = HEIGHT - HALF;
  const bend = Math.PI * HALF;
  const way = share * (2 * post + bend);
  const angle = clamp(way - post, 0, bend) / HALF;
  const y = Math.min(way, post, 2 * post + bend - way);
  return v(-Math.cos(angle) * (HALF + out), y + Math.sin(angle) * (HALF + out), DOOR_Z + z);
}
const shares = (count: number) => Array.from({ length: count + 1 }, (_, i) => i / count);
const moulding = (out: number, z: number, radius: number) =>
  tube(
    shares(48).map((share) => onArch(share, out, z)),
    radius,
    { rings: 49, sides: 8 },
  );

const flat = (outline: readonly Point[], z: number) =>
  shapeOf(board({ paint: '' }, outline))
    .move(({ x, y }) => v(x, y, z))
    .smooth();
const edging = (outline: readonly Point[], z: number, radius: number) =>
  tube(
    outline.flatMap(([x, y], i) => {
      // The tube bends through its points; many of them keep a side straight.
      const [nextX, nextY] = outline[(i + 1) % outline.length]!;
      const count = Math.ceil(Math.hypot(nextX - x, nextY - y) / 0.03);
      return Array.from({ length: count }, (_, k) => v(mix(x, nextX, k / count), mix(y, nextY, k / count), z));
    }),
    radius,
    { rings: 90, sides: 5, isClosed: true },
  );

function jewel(cut: Cut, ramp: 'pink' | 'gold' | 'glass', size: number, middle: Vector3): Shape {
  const { shape, light } = stone(cut, size);
  return doorRamps.paint(ramp, shape, (_, i) => 0.15 + light[i]!).move((place) => place.add(middle));
}

/** The outline of the right leaf, or of a pane in it that starts at `bottom` and is `inset` away from the edges. */
function leafOutline(inset: number, bottom: number): Point[] {
  const radius = HALF - inset;
  const bend = shares(12).map((share): Point => {
    const angle = share * Math.acos(inset / radius);
    return [Math.cos(angle) * radius, HEIGHT - HALF + Math.sin(angle) * radius];
  });
  return [[inset, bottom], [radius, bottom], ...bend];
}

/** One face of the right leaf, around z = 0. Both faces are decorated, because the open door shows the inner one. */
function leafFace(): Shape {
  const byHeight = (ramp: 'leaf' | 'glass' | 'pink', shape: Shape, from: number, to: number) =>
    doorRamps.paint(ramp, shape, ({ place }) => (place.y - from) / (to - from));
  const pane = leafOutline(0.085, 1.02);
  const panel: Point[] = [
    [0.085, 0.2],
    [HALF - 0.085, 0.2],
    [HALF - 0.085, 0.76],
    [0.085, 0.76],
  ];
  return Shape.join(
    byHeight('leaf', flat(leafOutline(0, 0), 0.012), -0.3, HEIGHT),
    byHeight('glass', flat(pane, 0.016), HEIGHT, 0.9),
    byHeight('pink', flat(panel, 0.016), -0.7, 1),
    doorRamps.outlined(
      doorRamps.paint('gold', Shape.join(edging(pane, 0.018, 0.011), edging(panel, 0.018, 0.011))),
      doorRamps.paint('gold', ball(v(0.06, 0.89, 0.04), 0.03)),
      jewel('star', 'gold', 0.085, v(HALF / 2 - 0.01, 1.32, 0.02)),
      jewel('heart', 'pink', 0.095, v(HALF / 2, 0.48, 0.02)),
    ),
  );
}
function leaf(side: Side): Shape {
  const inner = leafFace()
    .twin()
    .move(({ x, y, z }) => v(-x, y, -z));
  for (const { normal } of inner.corners) normal.set(-normal.x, normal.y, -normal.z);
  const rim = doorRamps.outlined(doorRamps.paint('pearl', edging(leafOutline(0.008, 0.01), 0, 0.017)));
  const right = Shape.join(leafFace(), inner, rim).move(({ x, y, z }) => v(x, y, z + DOOR_Z + 0.05));
  return (side > 0 ? right : right.twin()).on(leafName(side));
}

/** Blossoms climb from both feet and hang from the top: the fraction of the arch, the size, and the colour. */
const BLOSSOMS = [
  [0.045, 0.1, 'pink'],
  [0.075, 0.07, 'cloud'],
  [0.1, 0.055, 'pink'],
  [0.345, 0.055, 'pink'],
  [0.372, 0.075, 'cloud'],
  [0.408, 0.1, 'pink'],
  [0.445, 0.07, 'cloud'],
] as const;

function garland(): Shape[] {
  return SIDES.flatMap((side) =>
    BLOSSOMS.flatMap(([fromLeft, size, ramp], i) => {
      const share = side < 0 ? fromLeft : 1 - fromLeft;
      const out = 0.09 + (i % 2 ? 0.03 : -0.01);
      const middle = onArch(share, out, 0.11);
      const stem = onArch(share + side * 0.008, out + size, 0.07);
      const along = stem.clone().sub(middle).setZ(0).normalize();
      const green = ball(stem, v(0.7, 0.36, 0.12).multiplyScalar(size), {
        axes: [along, v(-along.y, along.x, 0), FRONT],
        columns: 8,
        rows: 4,
      });
      return [
        doorRamps.paint('mint', green),
        doorRamps.paint(ramp, flower(middle, FRONT, size)),
        doorRamps.paint('gold', ball(middle.clone().setZ(middle.z + size * 0.32), size * 0.28, { rows: 5 })),
      ];
    }),
  );
}

/** The puffs of the cloud on the right side: x, z from the door, and radius. */
const PUFFS = [
  [0.66, 0.1, 0.17],
  [0.86, 0.06, 0.12],
  [0.52, 0.24, 0.11],
  [0.76, 0.24, 0.1],
] as const;

/** The round rug on which the character lands: light in its middle, with a golden hem. */
function rug(): Shape[] {
  const middle = v(0, -0.015, DOOR_Z + 0.55);
  const size = v(0.85, 0.015, 0.8);
  const cloth = ball(middle, size, { columns: 40, rows: 8 });
  const hem = shares(40)
    .slice(1)
    .map((share) =>
      v(Math.cos(share * TURN), 0, Math.sin(share * TURN))
        .multiply(size)
        .add(middle),
    );
  return [
    doorRamps.paint('leaf', cloth, ({ place }) => 1.15 - 0.8 * place.distanceTo(middle)),
    doorRamps.paint('gold', tube(hem, 0.018, { rings: 61, isClosed: true })),
  ];
}

function frame(): Shape {
  const pearls = shares(40).map((share) => ball(onArch(share, 0.175, 0.02), 0.03, { columns: 8, rows: 5 }));
  const puffs = SIDES.flatMap((side) =>
    PUFFS.map(([x, z, radius]) =>
      ball(v(side * x, 0.02, DOOR_Z + z), v(radius, radius * 0.8, radius), { columns: 16 }),
    ),
  );
  return doorRamps
    .outlined(
      doorRamps.paint('pearl', moulding(0.08, 0, 0.08)),
      doorRamps.paint('gold', moulding(0.012, 0.05, 0.016)),
      doorRamps.paint('pink', Shape.join(...pearls)),
      doorRamps.paint('cloud', Shape.join(...puffs)),
      ...rug(),
      ...garland(),
    )
    .on('men');
}

/** A golden star between two small wings. */
function crest(): Shape {
  const wings = smallWings(CREST, { size: 0.16, gap: 0.08, angles: [0.5, -0.2] });
  const star = jewel('star', 'gold', 0.16, CREST.clone().setZ(CREST.z + 0.03));
  return doorRamps.outlined(doorRamps.paint('cloud', Shape.join(...wings)), star).on('crest');
}

/** The sky is a hollow in which the character can stand. A flat one would cut her in two as she goes through it. */
function sky(): Shape {
  const outline = arch(WIDTH, HEIGHT);
  const middle = v(0, HEIGHT / 2, 0);
  const hollow = sheet(
    (along, inwards) => {
      const place = outline[Math.round(along * outline.length) % outline.length]!;
      const bend = (inwards * TURN) / 4;
      const flat = v(place[0], place[1], 0).lerp(middle, 1 - Math.cos(bend));
      return flat.setZ(DOOR_Z - 0.02 - SKY_DEPTH * Math.sin(bend) ** 0.8);
    },
    { columns: outline.length, rows: 10, isTurned: true },
  );
  for (const corner of hollow.corners) {
    corner.u = corner.place.x / WIDTH + 0.5;
    corner.v = 1 - corner.place.y / HEIGHT;
  }
  return hollow.on('men');
}

/** Stars rise around the door, and light twinkles in its opening. */
const lights = {
  e_tmzm_shangsheng: inRoom(
    stream('stars', { rate: 7, size: [5, 11], life: [2, 3], area: [190, 40, 30], speed: [35, 70], at: [0, 30, 20] }),
  ),
  an: inRoom(stream('sparkle', { rate: 9, size: [6, 16], area: [90, 160, 4], speed: [2, 8], at: [0, 95, 14] })),
};

function magicDoor(): ModelFile {
  const slots = [
    { shape: Shape.join(frame(), crest(), ...SIDES.map(leaf)), material: { type: 'unlit', texture: DOOR_PICTURE } },
    { shape: sky(), material: { type: 'unlit', texture: SKY_PICTURE } },
  ] as const;
  return withLights(modelOf({ name: 'tmzm', meshes: [{ name: 'door', slots }], skeleton, animator }), 'men', lights);
}

/** How many degrees the leaves of the open door are turned. */
const WIDE_OPEN = 138;

/** The moves for a door that is open from 0, shut, to 1, with its star floating at that second of the clip. */
export const doorOpen = (share: number, second: number): Record<string, Move> => ({
  'men/leafLeft': { turn: [0, -WIDE_OPEN * share, 0] },
  'men/leafRight': { turn: [0, WIDE_OPEN * share, 0] },
  'men/crest': { scale: 1 + 0.05 * Math.sin((second / 1.75) * TURN) },
});

export default {
  models: { tmzm: magicDoor },
  pictures: { [DOOR_PICTURE]: doorRamps.drawing, [SKY_PICTURE]: doorSky() },
  clips: {
    /** The leaves tremble, fly open, and swing back a little. */
    'tmzm_rl_gjjiesuan-rl_gjjiesuan': motion(7, (_, second) => {
      const tremble = 0.03 * Math.abs(Math.sin(second * 2 * TURN)) * (1 - smooth(0.4, 0.5, second));
      return doorOpen(tremble + 1.08 * smooth(0.45, 1.1, second) - 0.08 * smooth(1.1, 1.7, second), second);
    }),
  },
} satisfies Props;
