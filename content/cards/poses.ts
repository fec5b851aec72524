/** The poses of the figures on the cards. `npm run taken` photographs them. */
import { legsCrossed, stances } from '../art/portraits';
import { arm, body, onRight, together } from '../models/clips/moves';
import type { Pose } from '../models/clips/pose';

/** The left arm, stretched out towards a spell or a friend. */
const reaching: Pose = { armL: [-8, -52, 34], elbowL: [-8, 0, 16], handL: [0, 0, 34] };
const trailing: Pose = { armL: [20, 26, -4], elbowL: [-8, 0, 14], handL: [0, 0, 18] };
const swung: Pose = { armL: [10, 18, 26], elbowL: [-12, 0, 26], handL: [0, 0, 24] };
/** The fingertips lie on the lips. */
const kissing: Pose = { armL: [-30, -14, -30], elbowL: [-126, 0, -46], handL: [-8, 0, 8] };
const fisted: Pose = { armL: [-6, -8, 66], elbowL: [-16, 0, 44], fingersL: [0, 0, -112] };
const aloft: Pose = { armL: [0, -14, 74], elbowL: [-10, 0, 30], handL: [0, 0, 8] };

const kneeUp: Pose = { thighL: [-62, 8, 0], kneeL: [84, 0, 0], footL: [22, 0, 0] };
const trailingLegs: Pose = {
  thighL: [16, 4, 0],
  kneeL: [26, 0, 0],
  footL: [40, 0, 0],
  thighR: [28, -4, 0],
  kneeR: [58, 0, 0],
  footR: [40, 0, 0],
};

export const cardPoses = {
  ...stances,
  /** The figure carries the thing that belongs to her outfit. */
  holds: together(stances.curtsies, body.leanAway, legsCrossed),
  casts: together(reaching, onRight(trailing), body.leanAway, body.legBack),
  flies: together(aloft, onRight(swung), trailingLegs, { root: [18, 0, -16], head: [-16, 0, 6], neck: [-6, 0, 0] }),
  leaps: together(aloft, onRight(aloft), kneeUp, body.lean, {
    thighR: [10, -4, 0],
    kneeR: [30, 0, 0],
    footR: [40, 0, 0],
  }),
  twirls: together(aloft, onRight(arm.skirt), body.lean, body.legBack, { chest: [0, 22, -5] }),
  spins: together(swung, onRight(swung), body.leanAway, body.legBack, { chest: [0, -20, 5], head: [0, 14, -8] }),
  kisses: together(kissing, onRight(arm.hip), body.lean, body.legBack),
  cheers: together(fisted, onRight(fisted), body.leanAway, body.legBack),
} satisfies Record<string, Pose>;
export type CardPose = keyof typeof cardPoses;
/** Whether the figure does not touch the ground. */
export const isInAir = (pose: CardPose) => pose === 'flies' || pose === 'leaps';

/** How many degrees she is turned to the side. */
export const turns: { readonly [Pose in CardPose]?: number } = {
  strolls: 28,
  casts: -16,
  flies: 24,
  glides: -20,
  proud: 26,
  hides: -18,
  ponders: 14,
  twirls: 12,
  spins: -24,
  promises: -12,
  leaps: 10,
  hails: 12,
  offers: 16,
  holds: 8,
};
