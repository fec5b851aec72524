/** A figure of the toy theatre: solid parts that click onto its joints, and a printed face. */
import type { ModelFile } from '../../src/platform/files3d/write';
import { SIDES, type Side } from '../models/doll/bones';
import { animator, type MeshNode, modelOf } from '../models/file/model';
import { modelOfShape } from '../models/file/modelOfShape';
import { ball, type PictureMap, sheet, tube } from '../models/shape/forms';
import { clamp, TURN } from '../models/shape/numbers';
import { type BoneShare, Shape } from '../models/shape/Shape';
import { axesOf, sum, times, type Vector3, v } from '../models/shape/vectors';
import { namesOf } from '../pipeline/namesOf';
import type { Ramps } from '../rooms/props/ramps';
import { emotes, eyes, FACE_PICTURE, mouths, printed } from './faces';
import {
  ARM_BONES,
  ARM_LENGTH,
  alongArm,
  armBone,
  EYES_AT,
  HEAD,
  hand,
  hipOf,
  leg,
  MOUTH_AT,
  NECK,
  skeleton,
} from './rig';

export type Paint = 'skin' | 'belly' | 'trim' | 'joint' | 'metal' | 'inside';
/** `finery` is everything that it wears on its head. */
type Part = 'finery' | `arm${Side}` | `leg${Side}`;

export interface Toy {
  /** The id of its model. */
  readonly id: string;
  readonly picture: string;
  readonly ramps: Ramps<Paint>;
  /** 2 makes a round head, more makes it a box with soft edges. */
  readonly boxy: number;
  /** What it wears, on bones of its own. */
  readonly onHead: () => readonly Shape[];
  readonly onBody: () => readonly Shape[];
  /** Parts that are separate nodes, because they are missing at first, by the names of these nodes. */
  readonly loose: Readonly<Record<string, Part>>;
}

/** The toys are eight metres away, so their line must be thicker than that of other things. */
const LINE = 4.5;
const HAND = 0.058;
const HOSE = 0.034;
/** How many rings of the hose bulge. */
const FOLDS = 9;

/** An egg whose sides get flatter with a higher power. */
export function soft(middle: Vector3, half: Vector3, power: number, [columns, rows]: readonly [number, number]): Shape {
  return ball(middle, half, { columns, rows })
    .move((place) => {
      const way = place.clone().sub(middle);
      const far = (['x', 'y', 'z'] as const).reduce((all, axis) => all + Math.abs(way[axis] / half[axis]) ** power, 0);
      return sum(middle, times(way, far ** (-1 / power)));
    })
    .smooth();
}

/** A heart that is as wide as `size`, and faces +z. */
export const heart = ({ x, y, z }: Vector3, size: number): Shape =>
  Shape.join(
    ...[1, -1].map((side) =>
      ball(v(x + side * 0.24 * size, y, z), v(0.3 * size, 0.52 * size, 0.16 * size), {
        axes: axesOf(v(0, 0, 1), v(side * 0.62, 1, 0)),
        columns: 12,
        rows: 8,
      }),
    ),
  );

/** Joins shapes, and adds their outline. */
export const solid = <Name extends string>(ramps: Ramps<Name>, ...shapes: readonly Shape[]): Shape =>
  ramps.outlined(Shape.join(...shapes).bold(LINE));

function torso({ ramps, onBody }: Toy): Shape {
  const sockets = SIDES.flatMap((side) => [
    ramps.paint('joint', ball(alongArm(side, 0), 0.046, { columns: 14, rows: 9 })).on('body'),
    ramps.paint('joint', ball(hipOf(side), 0.05, { columns: 14, rows: 9 })).on('body'),
  ]);
  const peg = tube([sum(NECK, v(0, -0.04, 0)), sum(NECK, v(0, 0.055, 0))], (at) => (at > 0.95 ? 0.004 : 0.034), {
    rings: 12,
    sides: 14,
  });
  return solid(
    ramps,
    ramps.paint('skin', soft(v(0, 0.42, 0), v(0.145, 0.165, 0.122), 2.5, [36, 24])).on('body'),
    ramps.paint('joint', peg).on('body'),
    ...sockets,
    ...onBody(),
  );
}

const head = ({ ramps, boxy }: Toy) =>
  solid(ramps, ramps.paint('skin', soft(HEAD.middle, HEAD.half, boxy, [34, 22])).on('head'));

/** Two neighbouring bones move each place of a hose. */
function hoseBones(side: Side, share: number): BoneShare[] {
  const at = clamp(share) * (ARM_BONES - 1);
  const first = Math.min(Math.floor(at), ARM_BONES - 2);
  return [
    [armBone(side, first), first + 1 - at],
    [armBone(side, first + 1), at - first],
  ];
}
function arm({ ramps }: Toy, side: Side): Shape {
  const from = alongArm(side, 0);
  const hose = tube(
    Array.from({ length: 6 }, (_, i) => alongArm(side, i / 5)),
    (along) => HOSE * (1 + 0.13 * Math.cos(along * FOLDS * TURN)),
    { rings: FOLDS * 4 + 1, sides: 12 },
  ).lead(({ y }) => hoseBones(side, (from.y - y) / ARM_LENGTH));
  const cuff = ball(alongArm(side, 0.96), v(0.05, 0.02, 0.05), { columns: 14, rows: 6 });
  return solid(
    ramps,
    ramps.paint('trim', ball(from, 0.05, { columns: 14, rows: 9 })).on(armBone(side, 0)),
    ramps.paint('joint', hose),
    ramps.paint('trim', cuff).on(armBone(side, ARM_BONES - 1)),
    ramps.paint('skin', ball(alongArm(side, 1.15), HAND, { columns: 16, rows: 11 })).on(hand(side)),
  );
}

function legOf({ ramps }: Toy, side: Side): Shape {
  const { x, y } = hipOf(side);
  const shape = [
    ramps.paint('trim', ball(hipOf(side), 0.054, { columns: 14, rows: 9 })),
    ramps.paint('skin', tube([v(x, y - 0.01, 0), v(x, 0.08, 0)], 0.047, { rings: 4, sides: 16 })),
    ramps.paint('trim', soft(v(x * 1.06, 0.052, 0.026), v(0.07, 0.052, 0.094), 2.4, [18, 10])),
  ];
  return solid(ramps, ...shape.map((each) => each.on(leg(side))));
}

const SHAPES: Record<Part, (toy: Toy) => Shape> = {
  finery: ({ ramps, onHead }) => solid(ramps, ...onHead()),
  armL: (toy) => arm(toy, 'L'),
  armR: (toy) => arm(toy, 'R'),
  legL: (toy) => legOf(toy, 'L'),
  legR: (toy) => legOf(toy, 'R'),
};

/** How far prints are in front of the head. */
const LIFT = 0.005;
const EYES = { y: EYES_AT, width: 0.37, height: 0.173 };
const MOUTH = { y: MOUTH_AT, width: 0.1, height: 0.083 };
const SIGN = 0.24;

/** A flat print that follows the front of the head. */
function print(toy: Toy, { y, width, height }: typeof EYES, lift: number, picture: PictureMap): Shape {
  const { middle, half } = HEAD;
  const at = (u: number, down: number) => {
    const x = (u - 0.5) * width;
    const up = y + (0.5 - down) * height;
    const room = 1 - Math.abs(x / half.x) ** toy.boxy - Math.abs((up - middle.y) / half.y) ** toy.boxy;
    return v(x, up, middle.z + half.z * Math.max(room, 0.02) ** (1 / toy.boxy) + lift);
  };
  return sheet(at, { columns: 12, rows: 8, picture, line: 0 });
}
const face = (toy: Toy) =>
  Shape.join(
    ...eyes.map((name) => print(toy, EYES, LIFT, printed.on(name)).on(name)),
    ...mouths.map((name) => print(toy, MOUTH, LIFT * 1.6, printed.on(name)).on(name)),
  );

const signs = () =>
  emotes.map((name) => {
    const { x, y, z } = skeleton[name]!.place;
    const at = (u: number, down: number) => v(x + (u - 0.5) * SIGN, y + (0.5 - down) * SIGN, z);
    return sheet(at, { columns: 1, rows: 1, picture: printed.on(name), line: 0 }).on(name);
  });
/** The shadow stays on the floor, and gets smaller when the toy jumps. */
const shadow = () =>
  sheet((u, down) => v((u - 0.5) * 0.56, 0.004, (down - 0.5) * 0.4), {
    columns: 1,
    rows: 1,
    picture: printed.on('shadow'),
    line: 0,
  }).on('shadow');

const prints = { type: 'unlit', texture: FACE_PICTURE, mode: 'transparent' } as const;
const paintOf = ({ picture }: Toy) => ({ type: 'unlit', texture: picture }) as const;

export function toyModel(toy: Toy): ModelFile {
  const paint = paintOf(toy);
  const parts = namesOf(SHAPES);
  const looseParts = Object.values(toy.loose);
  const fixed = parts.filter((part) => !looseParts.includes(part)).map((part) => SHAPES[part](toy));
  const nodes = Object.entries(toy.loose).map(
    ([name, part]): MeshNode => ({ name, slots: [{ shape: SHAPES[part](toy), material: paint }] }),
  );
  return modelOf({
    name: toy.id,
    skeleton,
    animator,
    meshes: [
      {
        name: 'body',
        slots: [
          { shape: Shape.join(torso(toy), head(toy), ...fixed), material: paint },
          { shape: Shape.join(shadow(), face(toy), ...signs()), material: prints },
        ],
      },
      ...nodes,
    ],
  });
}

/** The middle of a part, where a hand takes it. */
function middleOf(part: Part): Vector3 {
  if (part === 'finery') return v(0, HEAD.middle.y + HEAD.half.y, 0);
  const side = part.slice(-1) as Side;
  return part.startsWith('arm') ? alongArm(side, 0.55) : sum(hipOf(side), v(0, -0.13, 0));
}
/** A part alone, around its own middle, as it falls from above. */
export function partModel(toy: Toy, part: Part): ModelFile {
  const middle = middleOf(part);
  const shape = SHAPES[part](toy).move((place) => place.sub(middle));
  return modelOfShape(`${toy.id}_${part}`, 'part', shape, paintOf(toy));
}
