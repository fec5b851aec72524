/** The gift box in which dolls come. Its lid flies off, and its four walls fall open like the petals of a flower. */
import type { ClipFile, ModelFile } from '../../../src/platform/files3d/write';
import type { Triple } from '../../../src/tables/types';
import { block, moved, turnedAbout } from '../../films/things/forms';
import { tones } from '../../kit/theme/color';
import { GONE, ROOT, type Skeleton } from '../../models/doll/bones';
import { animator } from '../../models/file/model';
import { modelOfShape } from '../../models/file/modelOfShape';
import { ball, bow } from '../../models/shape/forms';
import { clamp, mix, smooth, TURN } from '../../models/shape/numbers';
import { Shape } from '../../models/shape/Shape';
import { v } from '../../models/shape/vectors';
import { cameraRide, filmCamera, type Station } from './cameras';
import { loop, type Move, motion } from './motion';
import type { Props } from './props';
import { Ramps } from './ramps';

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

const boxRamps = new Ramps(
  {
    paper: [tones.pink.deep, tones.pink.main, '#ffa9cf', '#ffd9ea'],
    lid: ['#d94f93', tones.rose.main, '#ff9cc4', '#ffd0e4'],
    ribbon: ['#e0903c', '#ffd25c', '#ffe89a', '#fff9dc'],
    dot: ['#f3c9ee', '#fff0fa', '#ffffff'],
  },
  tones.rose.line,
);
const BOX_PICTURE = 'res/texture/prop/wawahe.webp';

const slab = (size: Triple, y: number, z: number, radius: number) => moved(block(...size, radius), 0, y, z).smooth();

/** Places of the dots on one half of a wall, from its middle. */
const DOTS = [
  [0.19, 0.14],
  [0.35, 0.28],
  [0.19, 0.42],
  [0.35, 0.56],
  [0.19, 0.7],
] as const;

/** The front wall, turned to its side of the box. */
function wall(side: 'front' | 'back' | 'left' | 'right', angle: number): Shape {
  const turned = (shape: Shape) => turnedAbout(shape, UP, angle);
  const dots = [-1, 1].flatMap((half) =>
    DOTS.map(([x, y]) => ball(v(half * x, y, HALF + WALL / 2), v(0.042, 0.042, 0.012), { columns: 12, rows: 6 })),
  );
  return boxRamps
    .outlined(
      boxRamps.paint('paper', turned(slab([WIDTH, HEIGHT, WALL], 0, HALF, 0.012))),
      boxRamps.paint('ribbon', turned(slab([RIBBON, HEIGHT + 0.01, WALL + 0.02], 0, HALF, 0.01))),
      boxRamps.paint('dot', turned(Shape.join(...dots))),
    )
    .on(side);
}

function lid(): Shape {
  const { width, height } = LID;
  const y = HEIGHT - height / 2;
  return boxRamps
    .outlined(
      boxRamps.paint('lid', slab([width, height, width], y, 0, 0.035)),
      boxRamps.paint('ribbon', slab([RIBBON, height + 0.02, width + 0.02], y - 0.01, 0, 0.03)),
      boxRamps.paint('ribbon', slab([width + 0.02, height + 0.02, RIBBON], y - 0.01, 0, 0.03)),
      boxRamps.paint('ribbon', bow(v(0, HEIGHT + height / 2 + 0.1, 0.03), v(0, 0.25, 1), 0.34, { tails: 0.55 })),
    )
    .on('lid');
}
const floor = () => boxRamps.outlined(boxRamps.paint('paper', slab([WIDTH, WALL, WIDTH], 0, 0, 0.012))).on('box');

function dollBox(): ModelFile {
  const shape = Shape.join(floor(), wall('front', 0), wall('right', 90), wall('back', 180), wall('left', 270), lid());
  return modelOfShape('wawahe', 'gift', shape, { type: 'unlit', texture: BOX_PICTURE }, { skeleton, animator });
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
  pictures: { [BOX_PICTURE]: boxRamps.drawing },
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
