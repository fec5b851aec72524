/** How the doll reacts to a tap, looks into her mirror and calls the player, by the ids that code and tables name. */
import { MODEL_ANIM } from '../../../src/data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID } from '../../../src/data/constants/resourceIds';
import type { ClipFile } from '../../../src/platform/files3d/write';
import { gesture, onBothSides } from './gesture';
import { arms } from './moves';
import type { Pose } from './pose';

/** Poses at equal distances in time, from half a second on, with 1 and -1 in turn. */
const swaying = (step: number, count: number, pose: (side: 1 | -1) => Pose) =>
  Array.from({ length: count }, (_, i) => [0.5 + i * step, pose(i % 2 ? -1 : 1)] as const);

/** With her left hand, because she holds things in the right one. */
const wave = (side: number): Pose => ({
  armL: [0, -6, 18],
  elbowL: [0, 0, 104 - side * 14, -40],
  handL: [0, 0, 4 - side * 10, -50],
  head: [0, 3, 6],
});
const handsAtCheeks = (tilt: number): Pose => ({
  ...arms.cheek,
  head: [4, 0, tilt],
  chest: [3, 0, tilt / 3],
});
const jump = (height: number, lift: number, knees: number): Pose => ({
  ...onBothSides({
    armL: [-10, 0, lift],
    elbowL: [0, 0, lift],
    thighL: [-knees, 0, 0],
    kneeL: [knees * 2, 0, 0],
    footL: [-knees, 0, 0],
  }),
  shift: [0, height, 0],
  head: [-4, 0, 3],
});
/** The left hand is in front of the face, the right one in the hair. */
const lookInMirror = (turn: number): Pose => ({
  armL: [-38, 0, -20],
  elbowL: [-96, 0, -46],
  armR: [-34, 0, 8],
  elbowR: [-92, 0, 54],
  handR: [0, 0, -20],
  head: [3, 10 + turn, 5 + turn / 3],
  chest: [0, 4, 0],
});
const call = (side: number): Pose => ({
  ...wave(side),
  armR: [-30, 0, 30],
  elbowR: [-112, 0, 50],
  chest: [4, 0, -side * 2],
  head: [0, 0, 5 - side * 3],
});

export default {
  [MODEL_ANIM.MAIN_HUDONG1]: gesture(2.8, swaying(0.3, 6, wave)),
  [MODEL_ANIM.MAIN_HUDONG2]: gesture(
    3,
    swaying(0.6, 4, (side) => handsAtCheeks(side * 7)),
  ),
  [MODEL_ANIM.MAIN_HUDONG3]: gesture(2, [
    [0.35, jump(-0.05, -10, 24)],
    [0.65, jump(0.12, 46, 4)],
    [0.95, jump(-0.05, 20, 24)],
    [1.25, jump(0.1, 50, 4)],
    [1.55, jump(-0.03, 0, 16)],
  ]),
  [MODEL_ANIM.ZJZ]: gesture(
    5,
    swaying(1, 5, (side) => lookInMirror(side * 6)),
  ),
  [ANIMATION_DB_ID.chenghao_chenghao]: gesture(3, swaying(0.4, 5, call)),
} satisfies Record<string, ClipFile>;
