/** The dances of the magic ball, each two bars of its waltz. `dances/dances.ts` names them. */
import { ANIMATION_DB_ID } from '../../../../src/data/constants/resourceIds';
import type { ClipFile } from '../../../../src/platform/files3d/write';
import { faceClip } from '../face';
import { onBothSides } from '../gesture';
import { arm, onRight } from '../moves';
import type { Pose } from '../pose';
import { type Dance, danceClip, danceFace } from './dance';
import { other, step } from './steps';

/** Ways to hold an arm that moves on, written for the left one. */
const hold = {
  ...arm,
  /** Beside the skirt, with a soft elbow. */
  low: { armL: [0, -10, -4], elbowL: [-18, -6, 10], handL: [0, 0, 26] },
  /** Level, the hand hanging a little. */
  side: { armL: [0, -14, 36], elbowL: [-8, -6, 12], handL: [0, 0, -18] },
  /** The same, with the hand lifted. */
  wing: { armL: [0, -4, 54], elbowL: [0, -6, -14], handL: [0, 0, 30] },
  /** Over her head in a round. */
  crown: { armL: [0, -12, 88], elbowL: [-8, 0, 44], handL: [0, 0, 22] },
  /** Across her waist. */
  waist: { armL: [-12, -24, -22], elbowL: [-60, -24, -26], handL: [0, 0, 8] },
  /** To whoever looks on, with the palm up. */
  give: { armL: [-16, -44, 8], elbowL: [-34, 0, 14], handL: [0, 0, 10, -70] },
  /** Straight up to the sky. */
  sky: { armL: [0, 0, 118], elbowL: [0, 0, 4], handL: [0, 0, 0] },
  /** Straight down to the side. */
  floor: { armL: [0, -10, 14], elbowL: [0, 0, 0], handL: [0, 0, 0] },
} satisfies Record<string, Pose>;
type Hold = keyof typeof hold;
/** What her left and her right arm do. */
const arms = (left: Hold, right: Hold = left): Pose => ({ ...hold[left], ...onRight(hold[right]) });

const look = (turn: number, tilt = 0, nod = 0): Pose => ({ head: [nod, turn, tilt], neck: [0, turn / 3, 0] });
const { together, aside, close, behind, before, point, pointAhead, flick, swing, knee, toes, low, curtsy } = step;

const ears: Pose = onBothSides({ armL: [0, 0, 88], elbowL: [0, 0, 50], handL: [0, 0, -26] });
const droopingEars: Pose = onBothSides({ armL: [0, 0, 80], elbowL: [0, 0, 62], handL: [0, 0, 46] });

export const solos = {
  /** Waves run through her arms, and at the end she gives the water away with both hands. */
  water: {
    steps: [together, aside, behind, other(aside), other(behind), toes],
    arms: [
      [0, arms('low')],
      [1, arms('wing', 'waist')],
      [2, arms('side', 'chest')],
      [3, arms('waist', 'wing')],
      [3.8, arms('chest', 'side')],
      [4.7, arms('crown')],
      [5.4, arms('give')],
    ],
    body: [
      [0, look(0)],
      [1, { ...look(22, 6), chest: [0, 8, 0] }],
      [3, { ...look(-22, -6), chest: [0, -8, 0] }],
      [4.7, { head: [-14, 0, 0], chest: [-6, 0, 0] }],
      [5.4, { head: [8, 0, 6], spine: [8, 0, 0] }],
    ],
    joy: [[4.4, 5.7]],
    laugh: [[4.6, 5.9]],
    sway: 1.3,
  },
  /** She looks into a mirror on one side and on the other, spins in her skirt, and bows. */
  mirror: {
    steps: [together, point, other(point), toes, toes, curtsy],
    arms: [
      [0, arms('low')],
      [1, arms('cheek', 'skirt')],
      [2, arms('skirt', 'cheek')],
      [2.9, arms('side')],
      [3.6, arms('crown')],
      [4.3, arms('wing')],
      [5, arms('skirt')],
    ],
    body: [
      [0, look(0)],
      [1, { ...look(26, 12), hips: [0, 0, 4] }],
      [2, { ...look(-26, -12), hips: [0, 0, -4] }],
      [3.5, look(0, 0, -8)],
      [5, { head: [14, 0, 6], spine: [10, 0, 0] }],
    ],
    turns: [[2.7, 4.5, 360]],
    joy: [[4.6, 5.8]],
    laugh: [
      [0.8, 2.4],
      [3, 4.4],
    ],
  },
  /** A little swan beats its wings, and stretches one leg behind it. */
  swan: {
    steps: [toes, toes, flick, toes, toes, other(flick)],
    arms: [
      [0, arms('low')],
      [0.8, arms('wing')],
      [1.5, arms('floor')],
      [2.2, arms('wing', 'side')],
      [3, arms('low')],
      [3.8, arms('wing')],
      [4.5, arms('floor')],
      [5.2, arms('side', 'wing')],
    ],
    body: [
      [0, look(0, 0, 6)],
      [0.8, look(0, 0, -8)],
      [2.2, { ...look(18, 6, -6), spine: [10, 0, 0] }],
      [3, look(0, 0, 6)],
      [3.8, look(0, 0, -8)],
      [5.2, { ...look(-18, -6, -6), spine: [10, 0, 0] }],
    ],
    shut: [
      [2.7, 3.2],
      [5.5, 6],
    ],
    laugh: [[0.6, 1.8]],
    bounce: 0.008,
  },
  /** She picks stars from the sky, left and right, and hugs them all. */
  stars: {
    steps: [together, knee, low, other(knee), low, toes],
    arms: [
      [0, arms('low')],
      [1, arms('sky', 'hip')],
      [2, arms('chest', 'hip')],
      [3, arms('hip', 'sky')],
      [4, arms('hip', 'chest')],
      [4.8, arms('sky')],
      [5.4, arms('chest')],
    ],
    body: [
      [0, look(0)],
      [1, { head: [-16, 18, 0], chest: [-4, 0, -6] }],
      [2, look(0, 8, 10)],
      [3, { head: [-16, -18, 0], chest: [-4, 0, 6] }],
      [4, look(0, -8, 10)],
      [4.8, { head: [-18, 0, 0], chest: [-8, 0, 0] }],
      [5.4, look(0, 10, 8)],
    ],
    leaps: [[4.5, 5.15, 0.1]],
    joy: [
      [1.8, 2.5],
      [3.8, 4.4],
      [5.1, 5.9],
    ],
    laugh: [
      [0.7, 1.7],
      [2.7, 3.6],
      [4.5, 5.9],
    ],
  },
  /** Her hands are long ears, and she hops to both sides. */
  rabbit: {
    steps: [together, close, together, other(close), together, low],
    arms: [
      [0, ears],
      [0.7, droopingEars],
      [1.3, ears],
      [2, droopingEars],
      [3, ears],
      [3.6, droopingEars],
      [4.2, ears],
      [5, arms('shrug')],
      [5.5, arms('shrug')],
    ],
    body: [
      [0, look(0)],
      [1, look(10, 14)],
      [2, look(0)],
      [3, look(-10, -14)],
      [4, look(0, 0, -6)],
      [5, look(0, 12, 8)],
      [5.6, look(0, -12, 8)],
    ],
    leaps: [
      [0.3, 0.95, 0.11],
      [1.3, 1.95, 0.11],
      [2.3, 2.95, 0.11],
      [3.3, 4.1, 0.17],
    ],
    joy: [[4.7, 5.8]],
    laugh: [
      [0.3, 2],
      [2.3, 4.3],
    ],
    bounce: 0.03,
  },
  /** Her arms are wings: the butterfly flies once round a flower, and settles on it. */
  butterfly: {
    steps: [toes, toes, toes, toes, aside, other(pointAhead)],
    arms: [
      [0, arms('side')],
      [0.6, arms('sky')],
      [1.2, arms('floor')],
      [1.9, arms('sky')],
      [2.6, arms('floor')],
      [3.3, arms('sky')],
      [4, arms('side')],
      [4.8, arms('wing', 'waist')],
      [5.4, arms('waist', 'wing')],
    ],
    body: [
      [0, look(0)],
      [1.9, { ...look(14, 8), spine: [0, 0, -6] }],
      [3.3, look(0, 0, -10)],
      [4.8, look(20, 10)],
      [5.4, look(-20, -10)],
    ],
    turns: [[0.5, 3.7, -360]],
    leaps: [[3, 3.7, 0.07]],
    joy: [[3.9, 5.6]],
    laugh: [[0.4, 3.4]],
  },
  /** She paints a rainbow over her head, there and back. */
  rainbow: {
    steps: [other(aside), together, aside, aside, together, other(aside)],
    arms: [
      [0, arms('waist', 'side')],
      [1, arms('crown', 'sky')],
      [2, arms('wing', 'crown')],
      [3, arms('side', 'waist')],
      [4, arms('sky', 'crown')],
      [5, arms('crown', 'wing')],
    ],
    body: [
      [0, { ...look(-24, -8), chest: [0, 0, 6] }],
      [1, look(-6, 0, -12)],
      [2, { ...look(16, 8), chest: [0, 0, -4] }],
      [3, { ...look(24, 8), chest: [0, 0, -6] }],
      [4, look(6, 0, -12)],
      [5, { ...look(-16, -8), chest: [0, 0, 4] }],
    ],
    joy: [
      [0.7, 1.6],
      [3.7, 4.6],
    ],
    laugh: [
      [0.5, 2.6],
      [3.5, 5.5],
    ],
    sway: 1.4,
  },
  /** A waltz with somebody whom nobody sees: one two three, turn two three. */
  waltz: {
    steps: [aside, close, toes, toes, toes, curtsy],
    arms: [
      [0, arms('side', 'waist')],
      [1, arms('wing', 'waist')],
      [2, arms('side', 'skirt')],
      [3, arms('crown', 'skirt')],
      [4, arms('crown', 'side')],
      [5, arms('side', 'skirt')],
    ],
    body: [
      [0, look(16, 6)],
      [1, look(22, 4, -6)],
      [2, look(0, 0)],
      [3.4, look(0, 0, -8)],
      [5, { head: [12, 8, 8], spine: [8, 0, 0] }],
    ],
    turns: [[2, 4.6, 360]],
    shut: [[2.2, 3.4]],
    joy: [],
    laugh: [[4.4, 5.7]],
  },
  /** She gathers petals in her skirt, and throws them into the air. */
  petals: {
    steps: [curtsy, together, toes, toes, other(point), point],
    arms: [
      [0, arms('skirt')],
      [1, arms('waist')],
      [1.9, arms('sky')],
      [3, arms('wing')],
      [3.8, arms('side')],
      [4.5, arms('give', 'low')],
      [5.3, arms('low', 'give')],
    ],
    body: [
      [0, { head: [18, 0, 0], spine: [12, 0, 0] }],
      [1, { head: [12, 0, 0], spine: [6, 0, 0] }],
      [1.9, { head: [-18, 0, 0], chest: [-8, 0, 0] }],
      [3, look(0, 0, -10)],
      [4.5, look(22, 8, 4)],
      [5.3, look(-22, -8, 4)],
    ],
    turns: [[2.1, 4, 360]],
    leaps: [[1.45, 2.15, 0.12]],
    joy: [[2.2, 3.9]],
    laugh: [[1.5, 4.4]],
  },
  /** Quick hips and crossing feet, and a heart for everybody. */
  hearts: {
    steps: [together, before, other(aside), other(close), other(before), aside, close, together, toes, toes, low, low],
    arms: [
      [0, arms('waist', 'low')],
      [0.8, arms('low', 'waist')],
      [1.6, arms('waist', 'side')],
      [2.4, arms('side', 'waist')],
      [3.2, arms('waist')],
      [4, arms('crown')],
      [4.8, arms('crown')],
      [5.3, arms('chest')],
    ],
    body: [
      [0, { ...look(-10, -6), hips: [0, 10, 0] }],
      [0.8, { ...look(10, 6), hips: [0, -10, 0] }],
      [1.6, { ...look(-10, -6), hips: [0, 10, 0] }],
      [2.4, { ...look(10, 6), hips: [0, -10, 0] }],
      [3.2, look(0, 0, 6)],
      [4, look(0, 12)],
      [4.8, look(0, -12)],
      [5.3, look(0, 8, 8)],
    ],
    joy: [[3.8, 5.2]],
    laugh: [[0.5, 5.2]],
    sway: 1.8,
    bounce: 0.022,
  },
  /** A wind-up doll: its arms tick like the hands of a clock until the spring lets it go. */
  clockwork: {
    steps: [together, swing, together, other(swing), together, toes],
    arms: [
      [0, arms('floor')],
      [0.75, arms('floor')],
      [1, arms('ahead', 'floor')],
      [1.75, arms('ahead', 'floor')],
      [2, arms('floor', 'ahead')],
      [2.75, arms('floor', 'ahead')],
      [3, arms('wave')],
      [3.75, arms('wave')],
      [4.2, arms('side')],
      [5, arms('crown')],
      [5.5, arms('low')],
    ],
    body: [
      [0, look(0)],
      [0.75, look(0)],
      [1, look(24, 12)],
      [1.75, look(24, 12)],
      [2, look(-24, -12)],
      [2.75, look(-24, -12)],
      [3, look(0, 14)],
      [3.75, look(0, -14)],
      [4.6, look(0, 0, -10)],
    ],
    turns: [[3.9, 5.6, 360]],
    shut: [
      [0.85, 1.05],
      [1.85, 2.05],
      [2.85, 3.05],
    ],
    laugh: [[3.8, 5.7]],
    bounce: 0.024,
  },
  /** The star of the evening: a finger to the ground, a finger to the sky, and a jump for those at the back. */
  idol: {
    steps: [low, aside, low, other(aside), toes, low],
    arms: [
      [0, arms('hip', 'waist')],
      [1, arms('hip', 'sky')],
      [2, arms('waist', 'hip')],
      [3, arms('sky', 'hip')],
      [3.7, arms('chest')],
      [4.5, arms('sky')],
      [5.3, arms('wave', 'hip')],
    ],
    body: [
      [0, { ...look(-16, -4, 6), hips: [0, 12, 0] }],
      [1, { head: [-10, -20, -4], chest: [0, -8, 6] }],
      [2, { ...look(16, 4, 6), hips: [0, -12, 0] }],
      [3, { head: [-10, 20, 4], chest: [0, 8, -6] }],
      [4.5, look(0, 0, -12)],
      [5.3, look(6, 14, 0)],
    ],
    leaps: [[4.1, 4.85, 0.16]],
    joy: [[4.9, 5.8]],
    laugh: [
      [0.7, 1.8],
      [2.7, 5.9],
    ],
    sway: 1.5,
    bounce: 0.026,
  },
} satisfies Record<string, Dance>;

export type SoloName = keyof typeof solos;
/** The clip of a dance, and that of its face. The one that wins a character has a name that the game knows. */
export function soloClips(name: SoloName) {
  const body = name === 'mirror' ? ANIMATION_DB_ID.jiaoweiwu_jiaoweiwu : `solo_dance-${name}`;
  return { body, face: `face_${body}` };
}

const dances = Object.fromEntries(
  (Object.keys(solos) as SoloName[]).flatMap((name): [string, ClipFile][] => {
    const { body, face } = soloClips(name);
    const dance: Dance = solos[name];
    return [
      [body, danceClip(dance)],
      [face, danceFace(dance)],
    ];
  }),
);

export default {
  ...dances,
  /** The spirit of the water waits to be asked for a dance. */
  [ANIMATION_DB_ID.n01_guanpei_01_lian_idle]: faceClip({ duration: 3, shut: [[1.4, 1.55]] }),
} satisfies Record<string, ClipFile>;
