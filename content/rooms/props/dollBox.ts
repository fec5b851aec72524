/** The gift box in which dolls come. Its lid flies off, and its four walls fall open like the petals of a flower. */
import type { ClipFile, ModelFile } from '../../../src/platform/files3d/write';
import type { Triple } from '../../../src/tables/types';
import { moved, turnedAbout } from '../../films/things/forms';
import { outlineOf } from '../../models/bake/outline';
import { GONE, ROOT, type Skeleton } from '../../models/doll/bones';
import { animator } from '../../models/file/model';
import { modelOfShape } from '../../models/file/modelOfShape';
import { bow, type PictureMap, ribbon, sheet } from '../../models/shape/forms';
import { clamp, mix, smooth, TURN } from '../../models/shape/numbers';
import { Shape } from '../../models/shape/Shape';
import { v } from '../../models/shape/vectors';
import { shapeOf } from '../build/piece';
import { roundBox } from '../build/shapes';
import { cameraRide, filmCamera, type Station } from './cameras';
import { boxCloth, boxDrawing } from './dollBoxCloth';
import { loop, type Move, motion } from './motion';
import type { Props } from './props';

/** Metres. */
const WIDTH = 0.94;
const HEIGHT = 0.84;
const WALL = 0.03;
const RIBBON = 0.17;
const LID = { width: WIDTH + 0.09, height: 0.17 };
const HALF = WIDTH / 2;
const UP = v(0, 1, 0);

const skeleton: Skeleton = {
  box: ROOT,
  lid: { place: v(0, HEIGHT, 0), parent: 'box' },
  front: { place: v(0, WALL / 2, HALF), parent: 'box' },
  back: { place: v(0, WALL / 2, -HALF), parent: 'box' },
  left: { place: v(-HALF, WALL / 2, 0), parent: 'box' },
  right: { place: v(HALF, WALL / 2, 0), parent: 'box' },
};

const BOX_PICTURE = 'res/texture/prop/wawahe.webp';
const on = (name: Parameters<typeof boxCloth.on>[0]) => boxCloth.on(name);

/** A board that stands on y = 0, with a picture on each face: front, back, right, left, top and bottom. */
function board([width, height, depth]: Triple, edge: number, faces: readonly PictureMap[]): Shape {
  const pieces = roundBox({ paint: '' }, [width, height, depth], edge);
  return Shape.join(...pieces.map((piece, face) => shapeOf(piece, faces[face]!))).smooth();
}
function outlined(...shapes: readonly Shape[]): Shape {
  const whole = Shape.join(...shapes).polish(UP);
  return Shape.join(whole, outlineOf(whole).color(...on('line')(0.5, 0.5)));
}

/** The front wall, turned to its side of the box. The light comes from the front. */
function wall(side: 'front' | 'back' | 'left' | 'right', angle: number): Shape {
  const pipe = on('pipe');
  const outside = on(side === 'front' || side === 'back' ? 'wall' : 'wallAside');
  const satin = board([WIDTH, HEIGHT, WALL], 0.012, [outside, on('lining'), pipe, pipe, pipe, pipe]);
  const band = board([RIBBON, HEIGHT, WALL], 0.01, Array(6).fill(on('ribbon')));
  return turnedAbout(outlined(moved(satin, 0, 0, HALF), moved(band, 0, 0, HALF + 0.01)), UP, angle).on(side);
}

/** Lace hangs from the lid's edge, a little away from the walls. It is visible from both sides. */
function hangingLace(y: number): Shape {
  const place = (across: number, down: number) =>
    v((across - 0.5) * (LID.width - 0.01 + 0.03 * down), y - 0.1 * down, LID.width / 2 - 0.008 + 0.014 * down);
  const strip = (isTurned: boolean) => sheet(place, { columns: 5, rows: 1, repeats: 5, picture: on('lace'), isTurned });
  const sides = [0, 90, 180, 270].flatMap((angle) =>
    [true, false].map((isTurned) => turnedAbout(strip(isTurned), UP, angle)),
  );
  return Shape.join(...sides);
}

/** A loose end of the bow, which falls over the front edge of the lid. */
const tail = (side: 1 | -1, top: number) =>
  ribbon(
    [
      v(side * 0.03, top + 0.05, 0.05),
      v(side * 0.12, top + 0.03, 0.28),
      v(side * 0.17, top + 0.02, LID.width / 2),
      v(side * 0.2, top - 0.09, LID.width / 2 + 0.035),
      v(side * 0.24, top - 0.32, LID.width / 2 + 0.03),
    ],
    v(0, 0.7, 1),
    (out) => 0.09 + 0.03 * out,
    { rows: 14, picture: on('tail') },
  );

function lid(): Shape {
  const { width, height } = LID;
  const y = HEIGHT - height / 2;
  const top = y + height;
  const rim = on('rim');
  const aside = on('rimAside');
  const bands = Array(6).fill(on('ribbon'));
  const knot = v(0, top + 0.11, 0.03);
  return Shape.join(
    outlined(
      moved(board([width, height, width], 0.035, [rim, rim, aside, aside, on('top'), on('under')]), 0, y),
      moved(board([RIBBON, height, width + 0.02], 0.03, bands), 0, y + 0.012),
      moved(board([width + 0.02, height, RIBBON], 0.03, bands), 0, y + 0.01),
      bow(knot, v(0, 0.25, 1), 0.36, { tails: 0, picture: on('loop'), knot: on('knot') }),
    ),
    tail(1, top),
    tail(-1, top),
    hangingLace(y + 0.01),
  ).on('lid');
}
const floor = () =>
  outlined(
    board([WIDTH, WALL, WIDTH], 0.012, [on('pipe'), on('pipe'), on('pipe'), on('pipe'), on('floor'), on('top')]),
  ).on('box');

function dollBox(): ModelFile {
  const shape = Shape.join(floor(), wall('front', 0), wall('right', 90), wall('back', 180), wall('left', 270), lid());
  const material = { type: 'unlit', texture: BOX_PICTURE, mode: 'cutout' } as const;
  return modelOfShape('wawahe', 'gift', shape, material, { skeleton, animator });
}

/** The moves of the box: how far its walls have fallen, from 0 to 1, and how far its lid has flown away. */
function boxMoves(box: Move, { walls = 0, lid: flown = 0, lift = 0 }): Readonly<Record<string, Move>> {
  const fallen = 90 * walls;
  const at = (name: string) => skeleton[name]!.place.toArray();
  return {
    box: { place: [0, 0, 0], turn: [0, 0, 0], scale: 1, ...box },
    'box/lid': {
      place: [0.9 * flown, HEIGHT + lift + 2.6 * flown - 0.9 * flown ** 2, -0.7 * flown],
      turn: [-300 * flown, 200 * flown, -60 * flown],
      scale: Math.max(GONE, 1 - smooth(0.75, 1, flown)),
    },
    'box/front': { place: at('front'), turn: [fallen, 0, 0] },
    'box/back': { place: at('back'), turn: [-fallen, 0, 0] },
    'box/left': { place: at('left'), turn: [0, 0, fallen] },
    'box/right': { place: at('right'), turn: [0, 0, -fallen] },
  };
}
/** From 0 to 1 between two seconds, with two little hops at the end. */
function dropped(from: number, to: number, now: number): number {
  const share = clamp((now - from) / (to - from));
  const fall = 0.62;
  if (share < fall) return (share / fall) ** 2;
  const hop = (share - fall) / (1 - fall);
  return 1 - 0.14 * (1 - hop) * Math.abs(Math.sin(hop * TURN));
}

/** How many degrees the waiting box is turned, so that two of its walls are visible. */
const ASIDE = 24;

/** It sinks from the sky like a feather, and hops once when it lands. */
const descends = motion(3.4, (_, now) => {
  const above = 1 - smooth(0, 2.7, now);
  const hop = now > 2.7 && now < 3.15 ? 0.07 * Math.sin(((now - 2.7) / 0.45) * Math.PI) : 0;
  const swing = Math.sin((now / 1.5) * TURN) * above;
  return boxMoves(
    { place: [0.28 * swing, 3.7 * above + hop, 0], turn: [0, ASIDE - 300 * above, -13 * swing] },
    { lift: hop * 0.7 },
  );
});

/** Something inside wants to come out: two hops, and a rest. */
const jiggles: ClipFile = loop(2.4, (_, now) => {
  const hops = now < 1.2 ? Math.abs(Math.sin((now / 0.6) * Math.PI)) : 0;
  const shake = now < 1.2 ? Math.sin((now / 0.3) * TURN) * Math.sin((now / 1.2) * Math.PI) : 0;
  return boxMoves({ place: [0, 0.08 * hops, 0], turn: [0, ASIDE, 5 * shake] }, { lift: 0.09 * hops });
});

/** When the box bursts open, and when it is gone. */
const BURSTS = 0.8;
const GOES = 3.5;
const opens = motion(5, (_, now) => {
  const fear = now < BURSTS ? smooth(0, BURSTS, now) : 0;
  const size = (1 - 0.1 * fear) * mix(1, GONE, smooth(GOES, GOES + 0.45, now));
  const turn = [0, ASIDE * (1 - smooth(0.2, BURSTS, now)), 4 * fear * Math.sin(now * 9 * TURN)] as const;
  return boxMoves(
    { turn, scale: size },
    { walls: dropped(BURSTS, BURSTS + 0.75, now), lid: clamp((now - BURSTS) / 1.3) },
  );
});

/** The farewell: the box unfolds around the doll, closes when she has sunk into it, and rises into the sky. */
const takesHerHome = motion(7, (_, now) => {
  const away = smooth(5.15, 6.6, now);
  const hop = Math.sin(clamp((now - 4.95) / 0.3) * Math.PI);
  return boxMoves(
    {
      place: [0, 0.05 * hop + 3.6 * away, 0],
      turn: [0, 200 * away, 0],
      scale: mix(GONE, 1, smooth(3.66, 4, now)),
    },
    { walls: 1 - smooth(4.2, 4.7, now), lid: 1 - smooth(4.2, 4.95, now) },
  );
});

/** The doll stands on the open box for her photos; then it folds away. */
const photographed = motion(7, (t) => boxMoves({ scale: mix(1, GONE, smooth(0.4, 0.47, t)) }, { walls: 1, lid: 1 }));

/** The camera shows the whole doll, then her face, then her dress, and ends on her portrait. */
const AFTER_HER_ENTRANCE: readonly Station[] = [
  [3.5, [-0.4, 1.1, 2.3], [-0.04, 1.1, 0]],
  [4.34, [0, 1.34, 1.45], [0, 1.34, 0]],
  [5.04, [0, 1.34, 1.35], [0, 1.34, 0]],
  [5.74, [0, 0.93, 3], [0, 0.93, 0]],
  [6.51, [0, 0.93, 2.9], [0, 0.93, 0]],
  [7, [0, 1.36, 2], [0, 1.36, 0]],
];

export default {
  models: {
    wawahe: dollBox,
    shexiangji_gj_jiesuan: () => filmCamera('shexiangji_gj_jiesuan'),
    shexiangji_rl_gjjiesuan: () => filmCamera('shexiangji_rl_gjjiesuan'),
  },
  pictures: { [BOX_PICTURE]: boxDrawing },
  clips: {
    'wawahe_come-wawahe_come01': descends,
    'wawahe_come-wawahe_come02': jiggles,
    'wawahe_come-wawahe_come03': opens,
    'wawahe_jiechu-jiechu': takesHerHome,
    'wawahe_gj_jiesuan-wawahe_gj_jiesuan': photographed,
    'shexiangji_gj_jiesuan-shexiangji_gj_jiesuan': cameraRide([
      [0, [0, 0.98, 3.3], [0, 0.98, 0]],
      [1.12, [0.35, 1.05, 2.9], [0.05, 1.05, 0]],
      [2.1, [0, 1, 2.6], [0, 1, 0]],
      ...AFTER_HER_ENTRANCE,
    ]),
    /** The camera ride for human characters starts far enough away to show the whole magic door. */
    'shexiangji_rl_gjjiesuan-rl_gjjiesuan': cameraRide([
      [0, [0, 1.1, 3.7], [0, 1.04, 0]],
      [1.12, [0, 1.1, 4.1], [0, 1.03, 0]],
      [2.24, [0.25, 1.1, 3.3], [0.02, 1.04, 0]],
      ...AFTER_HER_ENTRANCE,
    ]),
  },
} satisfies Props;
