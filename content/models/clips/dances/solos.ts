/** The dances of the magic ball, each two bars of its waltz. `dances/dances.ts` names them. */
import { ANIMATION_DB_ID } from '../../../../src/data/constants/resourceIds';
import type { ClipFile } from '../../../../src/platform/files3d/write';
import { namesOf } from '../../../pipeline/namesOf';
import { faceClip } from '../face';
import { onBothSides } from '../gesture';
import { arm, onRight } from '../moves';
import type { Pose } from '../pose';
import { type Dance, danceClip, danceFace } from './dance';
import { other, step } from './steps';

/** Ways to hold an arm, written for the left one. */
const hold = {
  ...arm,
  /** Beside the skirt, with a soft elbow. */
  low: { armL: [0, -10, -4], elbowL: [-18, -6, 10], handL: [0, 0, 26] },
  /** Level, with the hand hanging a little. */
  side: { armL: [0, -14, 42], elbowL: [-8, -6, 10], handL: [0, 0, -16] },
  /** Up and out, with a lifted hand. */
  high: { armL: [0, -4, 88], elbowL: [0, -6, 4], handL: [0, 0, 24] },
  /** Down and out, with a lifted hand: the end of a line that starts in the other arm. */
  tail: { armL: [10, 6, 10], elbowL: [0, 0, -4], handL: [0, 0, 34] },
  /** In a curve over her head. */
  crown: { armL: [0, -12, 96], elbowL: [-8, 0, 38], handL: [0, 0, 24] },
  /** Across her waist. */
  waist: { armL: [-12, -24, -22], elbowL: [-60, -24, -26], handL: [0, 0, 8] },
  /** Towards the audience, with the palm up. */
  give: { armL: [-16, -44, 14], elbowL: [-34, 0, 14], handL: [0, 0, 10, -70] },
  /** Straight up to the sky. */
  sky: { armL: [0, 0, 120], elbowL: [0, 0, 2], handL: [0, 0, 0] },
  /** A wing that has come down. */
  floor: { armL: [6, 0, -14], elbowL: [0, 0, -10], handL: [0, 0, 44] },
} satisfies Record<string, Pose>;
type Hold = keyof typeof hold;
/** What the left and the right arm do. */
const arms = (left: Hold, right: Hold = left): Pose => ({ ...hold[left], ...onRight(hold[right]) });

/**
 * The dancer leans to her right, or to her left with a negative angle, from the waist to the head. A skirt tilts with
 * the hips, and would swing away from a lifted leg.
 */
const lean = (angle: number, turn = 0, nod = 0): Pose => ({
  hips: [0, 0, angle * 0.1],
  spine: [0, 0, angle * 0.8],
  chest: [0, turn / 4, angle * 0.5],
  neck: [0, turn / 3, 0],
  head: [nod, turn, angle * 0.1],
});
/** The dancer stands upright, with her head on one side. */
const upright = (tilt = 0): Pose => ({ head: [0, 0, tilt] });
/** The dancer bows, or bends back with a negative angle. */
const bow = (angle: number, turn = 0): Pose => ({
  spine: [angle * 0.6, 0, 0],
  chest: [angle * 0.5, 0, 0],
  head: [angle * 0.5, turn, turn / 4],
});
const { together, aside, close, behind, before, point, pointAhead, flick, swing, knee, toes, low, curtsy } = step;

const ears: Pose = onBothSides({ armL: [0, 0, 92], elbowL: [0, 0, 46], handL: [0, 0, -26] });
const droopingEars: Pose = onBothSides({ armL: [0, 0, 80], elbowL: [0, 0, 62], handL: [0, 0, 50] });

export const solos = {
  /** A wave runs from one hand to the other; then the dancer scoops up the water and gives it away. */
  water: {
    steps: [together, aside, behind, other(aside), other(behind), toes],
    arms: [
      [0, arms('low')],
      [1, arms('high', 'waist')],
      [2, arms('tail', 'crown')],
      [3, arms('waist', 'high')],
      [3.9, arms('crown', 'tail')],
      [4.7, arms('high')],
      [5.4, arms('give')],
    ],
    body: [
      [0, bow(8)],
      [1, lean(-16, 20)],
      [2, lean(14, -16, 4)],
      [3, lean(16, -20)],
      [3.9, lean(-14, 16, 4)],
      [4.7, bow(-16)],
      [5.4, bow(16)],
    ],
    joy: [[4.4, 5.7]],
    laugh: [[4.6, 5.9]],
  },
  /** The dancer looks into a mirror on one side and on the other, spins in her skirt, and bows. */
  mirror: {
    steps: [together, point, other(point), toes, toes, curtsy],
    arms: [
      [0, arms('low')],
      [1, arms('cheek', 'tail')],
      [2, arms('tail', 'cheek')],
      [2.9, arms('side')],
      [3.6, arms('crown')],
      [4.3, arms('high')],
      [5, arms('skirt')],
    ],
    body: [
      [0, upright()],
      [1, lean(-14, 16, 4)],
      [2, lean(14, -16, 4)],
      [3.5, bow(-10)],
      [5, bow(24, 6)],
    ],
    turns: [[2.6, 4.5, 360]],
    joy: [[4.6, 5.8]],
    laugh: [
      [0.8, 2.4],
      [3, 4.4],
    ],
  },
  /** A little swan beats its wings, and flies on one leg. */
  swan: {
    steps: [together, toes, flick, together, toes, other(flick)],
    arms: [
      [0, arms('floor')],
      [0.9, arms('high')],
      [1.5, arms('floor')],
      [2.2, arms('side', 'high')],
      [3, arms('floor')],
      [3.9, arms('high')],
      [4.5, arms('floor')],
      [5.2, arms('high', 'side')],
    ],
    body: [
      [0, bow(14)],
      [0.9, bow(-14)],
      [1.5, bow(8)],
      [2.2, { ...lean(-12, 14), spine: [18, 0, -6] }],
      [3, bow(14)],
      [3.9, bow(-14)],
      [4.5, bow(8)],
      [5.2, { ...lean(12, -14), spine: [18, 0, 6] }],
    ],
    shut: [
      [2.8, 3.3],
      [5.6, 6],
    ],
    laugh: [
      [0.6, 1.4],
      [3.6, 4.4],
    ],
  },
  /** The dancer picks stars from the sky, left and right, and jumps for the last one. */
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
      [0, upright()],
      [1, { ...lean(10, 12), head: [-20, 16, 0] }],
      [2, { ...lean(-14), head: [14, 10, -6] }],
      [3, { ...lean(-10, -12), head: [-20, -16, 0] }],
      [4, { ...lean(14), head: [14, -10, 6] }],
      [4.8, bow(-18)],
      [5.4, { ...bow(12), head: [8, 0, 12] }],
    ],
    leaps: [[4.45, 5.15, 0.16]],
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
  /** The hands are long ears, and the dancer hops to both sides. */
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
      [0, upright()],
      [1, lean(-16, 8)],
      [2, bow(8)],
      [3, lean(16, -8)],
      [4, bow(-8)],
      [5, lean(-12, 0, 10)],
      [5.6, lean(12, 0, 10)],
    ],
    leaps: [
      [0.25, 0.95, 0.13],
      [1.25, 1.95, 0.13],
      [2.25, 2.95, 0.13],
      [3.3, 4.15, 0.22],
    ],
    joy: [[4.7, 5.8]],
    laugh: [
      [0.3, 2],
      [2.3, 4.3],
    ],
    bounce: 0.045,
  },
  /** The arms are wings: the butterfly flies once around a flower, and settles on it. */
  butterfly: {
    steps: [together, toes, toes, toes, aside, other(pointAhead)],
    arms: [
      [0, arms('floor')],
      [0.6, arms('high')],
      [1.2, arms('floor')],
      [1.9, arms('high')],
      [2.6, arms('floor')],
      [3.3, arms('sky')],
      [4, arms('side', 'tail')],
      [4.8, arms('high', 'waist')],
      [5.4, arms('waist', 'high')],
    ],
    body: [
      [0, bow(10)],
      [0.6, bow(-10)],
      [1.9, lean(-12, 10)],
      [3.3, bow(-14)],
      [4.1, lean(-18, 14)],
      [4.8, lean(-8, 16)],
      [5.4, { ...lean(14, -16), spine: [10, 0, 8] }],
    ],
    turns: [[0.4, 3.7, -360]],
    leaps: [[2.9, 3.7, 0.12]],
    joy: [[3.9, 5.6]],
    laugh: [[0.4, 3.4]],
  },
  /** The dancer paints a rainbow over her head, and back. */
  rainbow: {
    steps: [other(aside), together, aside, aside, together, other(aside)],
    arms: [
      [0, arms('waist', 'tail')],
      [1, arms('crown', 'sky')],
      [2, arms('side', 'crown')],
      [3, arms('tail', 'waist')],
      [4, arms('sky', 'crown')],
      [5, arms('crown', 'side')],
    ],
    body: [
      [0, lean(20, -18, 6)],
      [1, bow(-10)],
      [2, lean(-18, 12)],
      [3, lean(-20, 18, 6)],
      [4, bow(-10)],
      [5, lean(18, -12)],
    ],
    joy: [
      [0.7, 1.6],
      [3.7, 4.6],
    ],
    laugh: [
      [0.5, 2.6],
      [3.5, 5.5],
    ],
  },
  /** A waltz with an invisible partner: one two three, turn two three. */
  waltz: {
    steps: [aside, close, toes, toes, toes, curtsy],
    arms: [
      [0, arms('side', 'waist')],
      [1, arms('high', 'waist')],
      [2, arms('side', 'skirt')],
      [3, arms('crown', 'skirt')],
      [4, arms('crown', 'side')],
      [5, arms('side', 'skirt')],
    ],
    body: [
      [0, lean(-14, 16)],
      [1, lean(-18, 20, -6)],
      [2, lean(6)],
      [3.4, bow(-14)],
      [5, bow(22, 10)],
    ],
    turns: [[1.9, 4.6, 360]],
    shut: [[2.2, 3.4]],
    laugh: [[4.4, 5.7]],
  },
  /** The dancer gathers petals in her skirt, throws them into the air, and turns under them. */
  petals: {
    steps: [curtsy, together, toes, toes, other(point), point],
    arms: [
      [0, arms('skirt')],
      [1, arms('waist')],
      [1.9, arms('sky')],
      [3, arms('high')],
      [3.8, arms('side')],
      [4.5, arms('give', 'tail')],
      [5.3, arms('tail', 'give')],
    ],
    body: [
      [0, bow(26)],
      [1, bow(16)],
      [1.9, bow(-20)],
      [3, bow(-14)],
      [4.5, lean(14, 20, 4)],
      [5.3, lean(-14, -20, 4)],
    ],
    turns: [[2.1, 4, 360]],
    leaps: [[1.4, 2.15, 0.17]],
    joy: [[2.2, 3.9]],
    laugh: [[1.5, 4.4]],
  },
  /** Quick hips and crossing feet, and a heart for everybody. */
  hearts: {
    steps: [together, before, other(aside), other(close), other(before), aside, close, together, toes, toes, low, low],
    arms: [
      [0, arms('waist', 'tail')],
      [0.8, arms('tail', 'waist')],
      [1.6, arms('waist', 'side')],
      [2.4, arms('side', 'waist')],
      [3.2, arms('waist')],
      [4, arms('crown')],
      [4.8, arms('crown')],
      [5.3, arms('chest')],
    ],
    body: [
      [0, { ...lean(10), hips: [0, 16, 3] }],
      [0.8, { ...lean(-10), hips: [0, -16, -3] }],
      [1.6, { ...lean(10), hips: [0, 16, 3] }],
      [2.4, { ...lean(-10), hips: [0, -16, -3] }],
      [3.2, bow(14)],
      [4, lean(14)],
      [4.8, lean(-14)],
      [5.3, { ...bow(10), head: [6, 0, 12] }],
    ],
    joy: [[3.8, 5.2]],
    laugh: [[0.5, 5.2]],
    bounce: 0.03,
  },
  /** A wind-up doll: it ticks from side to side like a clock until the spring lets it go. */
  clockwork: {
    steps: [together, swing, together, other(swing), together, toes],
    arms: [
      [0, arms('tail')],
      [0.65, arms('tail')],
      [0.95, arms('high', 'tail')],
      [1.65, arms('high', 'tail')],
      [1.95, arms('tail', 'high')],
      [2.65, arms('tail', 'high')],
      [2.95, arms('wave')],
      [3.6, arms('wave')],
      [4.2, arms('side')],
      [5, arms('crown')],
      [5.5, arms('low')],
    ],
    body: [
      [0, upright()],
      [0.65, upright()],
      [0.95, lean(18, 14)],
      [1.65, lean(18, 14)],
      [1.95, lean(-18, -14)],
      [2.65, lean(-18, -14)],
      [2.95, upright(16)],
      [3.6, upright(-16)],
      [4.6, bow(-12)],
    ],
    turns: [[3.8, 5.6, 360]],
    shut: [
      [0.75, 0.95],
      [1.75, 1.95],
      [2.75, 2.95],
    ],
    laugh: [[3.8, 5.7]],
    bounce: 0.034,
  },
  /** The star of the evening: a finger to the ground, a finger to the sky, and a jump for the people at the back. */
  idol: {
    steps: [low, aside, low, other(aside), toes, low],
    arms: [
      [0, arms('hip', 'waist')],
      [1, arms('sky', 'hip')],
      [2, arms('waist', 'hip')],
      [3, arms('hip', 'sky')],
      [3.7, arms('chest')],
      [4.5, arms('sky')],
      [5.3, arms('wave', 'hip')],
    ],
    body: [
      [0, { ...lean(-12, -12, 8), hips: [0, 18, -4] }],
      [1, { ...lean(-14, 16), head: [-14, 18, 0] }],
      [2, { ...lean(12, 12, 8), hips: [0, -18, 4] }],
      [3, { ...lean(14, -16), head: [-14, -18, 0] }],
      [3.7, bow(18)],
      [4.5, bow(-14)],
      [5.3, lean(14, 6)],
    ],
    leaps: [[4.1, 4.9, 0.22]],
    joy: [[4.9, 5.8]],
    laugh: [
      [0.7, 1.8],
      [2.7, 5.9],
    ],
    sway: 1.2,
    bounce: 0.04,
  },
} satisfies Record<string, Dance>;

export type SoloName = keyof typeof solos;
/** The clip of a dance, and that of its face. The dance that wins a character has a name that the game knows. */
export function soloClips(name: SoloName) {
  const body = name === 'mirror' ? ANIMATION_DB_ID.jiaoweiwu_jiaoweiwu : `solo_dance-${name}`;
  return { body, face: `face_${body}` };
}

const dances = Object.fromEntries(
  namesOf(solos).flatMap((name): [string, ClipFile][] => {
    const { body, face } = soloClips(name);
    return [
      [body, danceClip(solos[name])],
      [face, danceFace(solos[name])],
    ];
  }),
);

export default {
  ...dances,
  /** The spirit of the water waits to be asked for a dance. */
  [ANIMATION_DB_ID.n01_guanpei_01_lian_idle]: faceClip({ duration: 3, shut: [[1.4, 1.55]] }),
} satisfies Record<string, ClipFile>;
