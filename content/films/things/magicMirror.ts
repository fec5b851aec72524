/** Magic mirrors, and what keeps them closed: ribbons with locks. A doll fits into the deep ones. */
import type { ModelFile } from '../../../src/platform/files3d/write';
import type { Point, Triple } from '../../../src/tables/types';
import { channelsOf, type ToneName, tones } from '../../kit/theme/color';
import { ROOT, type Skeleton } from '../../models/doll/bones';
import { modelOfShape } from '../../models/file/modelOfShape';
import { ball, flower, sheet, tube } from '../../models/shape/forms';
import { heartAt, mix, smooth, TURN } from '../../models/shape/numbers';
import { ringOf } from '../../models/shape/ringOf';
import type { Corner, Shape } from '../../models/shape/Shape';
import { type Vector3, v } from '../../models/shape/vectors';
import { motion } from '../../rooms/props/motion';
import { stone } from '../../rooms/props/stones';
import { build, type Paint, type Thing } from '../language/things';
import { SceneTree } from '../making/SceneTree';
import { biscuit, moved, smallWings, tilted } from './forms';

/** An upright oval, in metres. Its edge is in the plane of `front`. */
export interface Oval {
  readonly across: number;
  readonly up: number;
  readonly middle: number;
  readonly front: number;
}
const FRONT = v(0, 0, 1);

/** A place on the edge, clockwise from the top, and `out` metres outside it. */
const onRim = ({ across, up, middle, front }: Oval, share: number, out = 0, ahead = 0) =>
  v(Math.sin(share * TURN) * (across + out), middle + Math.cos(share * TURN) * (up + out), front + ahead);
const rim = (oval: Oval, out: number, ahead: number, radius: number) =>
  tube(
    Array.from({ length: 48 }, (_, index) => onRim(oval, index / 48, out, ahead)),
    radius,
    { rings: 65, sides: 8, isClosed: true },
  );

function heartOfGlass(ramps: Paint, size: number, place: Vector3) {
  const { shape, light } = stone('heart', size);
  return ramps.paint('own', moved(shape, place.x, place.y, place.z), (_, i) => 0.12 + light[i]!);
}

/** A frame of pearl and gold with blossoms, and a heart between two wings on its top. */
export function mirrorFrame(ramps: Paint, oval: Oval): Shape[] {
  const top = onRim(oval, 0, 0.13, 0.06);
  const wings = smallWings(top, { size: 0.17, gap: 0.08, angles: [0.62, -0.06] });
  const blossoms = [0.095, 0.13, 0.4, 0.435, 0.465, 0.535, 0.565, 0.6, 0.87, 0.905].flatMap((share, index) => {
    const place = onRim(oval, share, 0.05, 0.07);
    const size = index % 2 ? 0.085 : 0.11;
    return [
      ramps.paint(index % 2 ? 'white' : 'pink', flower(place, FRONT, size)),
      ramps.paint('gold', ball(v(place.x, place.y, place.z + size * 0.32), size * 0.28, { rows: 5 })),
    ];
  });
  const pearls = Array.from({ length: 40 }, (_, index) =>
    ball(onRim(oval, index / 40, 0.135), 0.024, { columns: 7, rows: 5 }),
  );
  return [
    ramps.paint('white', rim(oval, 0.055, 0, 0.07)).bold(2),
    ramps.paint('gold', rim(oval, -0.012, 0.03, 0.017)),
    ...pearls.map((pearl) => ramps.paint('own', pearl)),
    ...blossoms,
    ...wings.map((wing) => ramps.paint('white', wing).bold(2)),
    heartOfGlass(ramps, 0.13, top).bold(2),
  ];
}

/** The mirrors into which a doll fits. In the tall one she stands, in the round one she floats. */
const DEEP: Oval = { across: 0.68, up: 1.1, middle: 1.05, front: 0.36 };
const ROUND: Oval = { across: 0.94, up: 0.94, middle: 1.45, front: 0.36 };
const DEPTH = 0.95;
export const IN_MIRROR = [0, 0, 0] as const;
export const IN_ROUND_MIRROR = [0, 0.6, 0] as const;

/** The world behind the glass: a hollow that is brightest behind her. */
function hollow(ramps: Paint, oval: Oval): Shape {
  const { across, up, middle, front } = oval;
  const at = (round: number, down: number) => {
    const bend = (down * TURN) / 4;
    const place = onRim(oval, round);
    return v(place.x * Math.cos(bend), mix(middle, place.y, Math.cos(bend)), front - DEPTH * Math.sin(bend) ** 0.8);
  };
  const shape = sheet(at, { columns: 40, rows: 10 });
  const light = ({ place: { x, y } }: Corner) => 0.9 - 0.62 * Math.hypot(x / across, (y - middle - 0.15) / up) ** 1.3;
  return ramps.paint('own', shape, light).unlined();
}
/** The clouds on which a mirror stands. */
const clouds = (ramps: Paint, front: number) =>
  [-0.5, -0.2, 0.2, 0.5].map((x) =>
    ramps.paint('white', ball(v(x, 0.02, front), v(0.22, 0.11 + 0.05 * Math.abs(x), 0.2), { columns: 16 })).bold(2),
  );

export const mirror = (tone: ToneName): Thing =>
  build(tone, { height: 2.45, middle: 1.15 }, (ramps) => [
    hollow(ramps, DEEP),
    ...mirrorFrame(ramps, DEEP),
    ...clouds(ramps, DEEP.front),
  ]);
export const roundMirror = (tone: ToneName): Thing =>
  build(tone, { height: 2.55, middle: 1.38 }, (ramps) => [
    hollow(ramps, ROUND),
    ...mirrorFrame(ramps, ROUND),
    ramps
      .paint(
        'white',
        tube([v(0, 0.42, 0.34), v(0, 0.05, 0.34)], (down) => 0.09 + 0.12 * down ** 2, {
          rings: 10,
          sides: 14,
        }),
      )
      .bold(2),
    ...clouds(ramps, ROUND.front),
  ]);
/** A place on the edge of the round mirror, where locks hang. */
export const onRoundRim = (share: number) => onRim(ROUND, share, 0.03, 0.16).toArray();

const GLASS = 'res/texture/seal/glass.png';
/** Drawn after the character behind it, and before all magic. */
const GLASS_QUEUE = 2995;

/** A clear thing with streaks of light. */
export function clear(name: string, shape: Shape, color: readonly number[], texture = GLASS): ModelFile {
  const material = { type: 'unlit', texture, mode: 'transparent', renderQueue: GLASS_QUEUE, color } as const;
  return modelOfShape(name, name, shape, material);
}
const pane = () =>
  sheet(
    (round, out) =>
      v(Math.sin(round * TURN) * DEEP.across * out, DEEP.middle + Math.cos(round * TURN) * DEEP.up * out, DEEP.front),
    {
      columns: 32,
      rows: 1,
      picture: (round, out) => [0.5 + 0.49 * Math.sin(round * TURN) * out, 0.5 - 0.49 * Math.cos(round * TURN) * out],
    },
  );
/** The glass of the deep mirror. */
export const glass = (tone: ToneName): Thing => ({
  model: clear('glass', pane(), [1, 1, 1, 0.9]),
  tone,
  height: 2.2,
  middle: DEEP.middle,
});

/** How far the foot of a padlock's bow is above its middle. */
const SHACKLE = 0.1;
const lockBones: Skeleton = {
  body: ROOT,
  shackle: { place: v(-0.075, SHACKLE, 0), parent: 'body' },
};
/** It has no sharp tip, because its line would stick out there. */
const heartOutline = (size: number) =>
  ringOf(32, (angle): Point => {
    const [x, y] = heartAt(angle);
    return [-size * (0.9 * x + 0.1 * Math.sin(angle)), size * Math.max(y, -0.9625)];
  });
/** A padlock in the shape of a heart. Its bow springs open. */
export const padlock = (tone: ToneName): Thing =>
  build(tone, { height: 0.42, bones: lockBones }, (ramps) => {
    const bow = Array.from({ length: 13 }, (_, index) => {
      const angle = Math.PI * (index / 12);
      return v(-Math.cos(angle) * 0.075, SHACKLE + Math.sin(angle) * 0.13, 0);
    });
    const keyhole = [
      ramps.paint('dark', ball(v(0, 0.03, 0.066), v(0.032, 0.032, 0.012))),
      ramps.paint('dark', ball(v(0, -0.02, 0.066), v(0.016, 0.05, 0.012))),
    ];
    return [
      ramps.paint('gold', biscuit(heartOutline(0.18), 0.11, 0.03)).on('body'),
      ramps
        .paint('own', moved(biscuit(heartOutline(0.13), 0.05, 0.02), 0, 0.004, 0.045), () => 0.42)
        .unlined()
        .on('body'),
      ...keyhole.map((part) => part.unlined().on('body')),
      ramps.paint('gold', tube(bow, 0.021, { rings: 17, sides: 7 })).on('shackle'),
    ];
  });
const lockAt = (shake: number, open: number) =>
  ({
    body: { place: [0, 0, 0], turn: [0, 0, shake] },
    'body/shackle': { place: [-0.075, SHACKLE + 0.07 * open, 0], turn: [0, 115 * open, 0] },
  }) as const;
/** The lock trembles, and its bow springs up and around. */
export const lockOpens = motion(1.2, (t) =>
  lockAt(
    9 * Math.sin(t * 5 * TURN) * (1 - smooth(0.45, 0.6, t)),
    1.15 * smooth(0.5, 0.68, t) - 0.15 * smooth(0.68, 0.85, t),
  ),
);

/** A golden key with a heart for its handle. */
export const key = (tone: ToneName): Thing =>
  build(tone, { height: 0.36, floats: true }, (ramps) => {
    const ring = heartOutline(0.085).map(([x, y]) => v(x, y + 0.1, 0));
    const stem = [v(0, 0.03, 0), v(0, -0.19, 0)];
    const tooth = (y: number, length: number) => tube([v(0, y, 0), v(length, y, 0)], 0.014, { rings: 4 });
    return [
      ramps.paint('gold', tube(ring, 0.019, { rings: 41, sides: 7, isClosed: true })).bold(2),
      ramps.paint('gold', tube(stem, 0.017, { rings: 8, sides: 8 })),
      ramps.paint('gold', tooth(-0.175, 0.075)),
      ramps.paint('gold', tooth(-0.13, 0.055)),
      heartOfGlass(ramps, 0.05, v(0, 0.1, 0)),
    ];
  });

/** A satin ribbon with pearls, this many metres long, that sags a little. Its middle is at the origin. */
export const ribbon = (tone: ToneName, length: number, tilt: number): Thing =>
  build(tone, { height: 0.2 }, (ramps) => {
    const place = (share: number) => v(share * length, 0.28 * share * share * length - 0.03, 0);
    const way = Array.from({ length: 9 }, (_, index) => place(index / 8 - 0.5));
    const satin = tube(way, 0.04, { rings: 40, sides: 10 }).move(({ x, y, z }) => v(x, y, z * 0.3));
    // It shines in places, as if it were twisted.
    const shine = ({ place }: Corner) => 0.5 + 0.28 * Math.sin(place.x * 13);
    const count = Math.round(length / 0.17);
    const pearls = Array.from({ length: count }, (_, index) =>
      ball(place((index + 0.5) / count - 0.5).add(v(0, 0, 0.015)), 0.022, { rows: 6 }),
    );
    return [ramps.paint('pink', satin, shine).bold(2), ...pearls.map((pearl) => ramps.paint('white', pearl))].map(
      (part) => tilted(part, tilt),
    );
  });

/** Where the cracks between the five plates of the deep mirror reach its edge, as fractions of it. */
const CRACKS = [0.07, 0.27, 0.46, 0.62, 0.85];
/** One of five coloured plates that cover the glass, with an edge of light. Its origin belongs to `at`. */
export function plate(tone: ToneName, index: number): { thing: Thing; at: Triple } {
  const from = CRACKS[index]!;
  const to = CRACKS[index + 1] ?? 1 + CRACKS[0]!;
  const ahead = 0.05 + 0.012 * index;
  const heart = onRim(DEEP, (from + to) / 2, 0, ahead).lerp(v(0, DEEP.middle, DEEP.front + ahead), 0.42);
  const own = (place: Vector3) => place.sub(heart);
  const middle = own(v(0.06, DEEP.middle - 0.12, DEEP.front + ahead + 0.05));
  const edge = Array.from({ length: 13 }, (_, step) => own(onRim(DEEP, mix(from, to, step / 12), -0.03, ahead)));
  const shape = sheet((along, out) => middle.clone().lerp(edge[Math.round(along * 12)]!, out), {
    columns: 12,
    rows: 1,
    isTurned: true,
    picture: (along, out) => [0.15 + 0.7 * along, 0.92 - 0.6 * out],
  });
  const border = build(tone, { height: 1 }, (ramps) => [
    ramps.paint('own', tube([middle, ...edge], 0.012, { rings: 60, sides: 5, isClosed: true }), () => 0.86),
  ]).model;
  const tree = new SceneTree();
  const { main } = tones[tone];
  const tint = channelsOf(main).map((channel) => channel / 255);
  tree.model('plate', clear('plate', shape, [...tint, 1], 'res/texture/seal/plate.png'));
  tree.model('border', border);
  return { thing: { model: tree.file, tone, height: 0.8 }, at: heart.toArray() };
}

/** A life-size picture of a character, from a photo of 348 by 498 pixels. */
export function likeness(picture: string, tone: ToneName): Thing {
  const height = 1.72;
  const half = (height * 348) / 498 / 2;
  const shape = sheet((u, down) => v(mix(-half, half, u), height * (1 - down), 0), { columns: 1, rows: 1 });
  const material = { type: 'unlit', texture: picture, mode: 'transparent', renderQueue: GLASS_QUEUE - 5 } as const;
  return {
    model: modelOfShape('likeness', 'likeness', shape, material),
    tone,
    height,
    middle: height / 2,
  };
}
