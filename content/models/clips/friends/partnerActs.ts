/**
 * What a partner (left) and the player's character (right) do together. The first four can be results of a test; the
 * other two only play for developers.
 */
import type { ClipFile } from '../../../../src/platform/files3d/write';
import { held } from '../held';
import { adores, adoresBack, arm, arms, body, cheer, onRight, together, turned } from '../moves';
import type { Pose } from '../pose';
import { PARTNER_ACTS } from './acts';
import { duet, HEART, halfHeart, look, meet, named, UP } from './duet';
import { holds } from './holds';

const SPOT = { apart: 0.27, turned: 26 };

/** They wave, bend their knees, and clap hands high in the air. */
const highFive = duet({
  ...SPOT,
  intro: {
    seconds: 4.2,
    beats: [
      [0.5, together(onRight(arm.wave), look, body.leanAway)],
      [0.8, together(onRight({ ...arm.wave, handL: [0, 0, 30, 50] }), look)],
      [1.1, together(onRight(arm.wave), look, body.lean)],
      [1.7, together(arms.back, body.crouch, look)],
      [2.05, together(meet(SPOT, [-0.02, 1.4, 0.06], UP), onRight(arm.out), body.leapt, body.up)],
      [2.45, together(meet(SPOT, [-0.02, 1.38, 0.06], UP), onRight(arm.out), body.crouch)],
      [3, together(arms.up, body.tiptoe, body.up)],
      [3.4, together(arms.up, body.crouch)],
    ],
    mood: {
      joy: [[1.9, 3.9]],
      laugh: [
        [0.3, 1.2],
        [1.9, 4.2],
      ],
    },
  },
  end: together(meet(SPOT, [-0.02, 1.3, 0.08], UP), onRight(arm.hip), look),
  loop: {
    seconds: 4,
    beats: [
      [1, together(body.leanAway, { shift: [-0.01, 0, 0] })],
      [2, together(meet(SPOT, [-0.02, 1.4, 0.08], UP), body.tiptoe)],
      [3, together(body.leanAway, { shift: [-0.01, 0, 0] })],
    ],
    mood: { joy: [[1.6, 3]], laugh: [[1.4, 3.2]] },
  },
});

/** They put their heads together, and each makes half of a heart with one hand. */
const madeOfHands = halfHeart(onRight(arm.cheek));
const heart = duet({
  ...HEART,
  middle: [0, 0, -0.06],
  intro: {
    seconds: 4,
    beats: [
      [0.5, together(arms.chest, body.low)],
      [1.1, together(arms.open, look, body.tiptoe)],
      [1.7, adores],
      [2.2, adoresBack],
      [2.9, together(madeOfHands, body.tiptoe)],
    ],
    mood: { joy: [[0.9, 2.4]], laugh: [[2.6, 4]] },
  },
  end: madeOfHands,
  loop: {
    seconds: 3.2,
    beats: [
      [0.8, { hips: [0, 0, 4], shift: [0.01, 0, 0] }],
      [1.6, { shift: [0, 0.025, 0] }],
      [2.4, { hips: [0, 0, -4], shift: [-0.01, 0, 0] }],
    ],
    mood: { joy: [[0.3, 1.4]], laugh: [[0, 3.2]] },
  },
});

/** A bow, a curtsy, and then a dance around each other. */
const FACING = { apart: 0.25, turned: 60 };
const handInHand = together(meet(FACING, [-0.03, 1.06, 0.13], [1, 0.1, 0], [0, -1, 0.2]), onRight(arm.out), {
  head: [-4, 0, 3],
});
const dance = duet({
  ...FACING,
  circle: -360,
  intro: {
    seconds: 3.6,
    beats: [
      ...held(0.9, 1.3, together(onRight(arm.chest), arm.back, body.bow), together(arms.skirt, body.curtsy)),
      [2.2, together(arm.ahead, onRight(arm.hip))],
      [2.9, together(handInHand, body.tiptoe)],
    ],
    mood: { shut: [[0.8, 1.5]], laugh: [[2, 3.6]] },
  },
  end: handInHand,
  loop: {
    seconds: 4.8,
    beats: [0.6, 1.2, 1.8, 2.4, 3, 3.6, 4.2].map((time, i) => [
      time,
      i % 2 ? {} : { ...body.leapt, shift: [0, 0.05, 0] },
    ]),
    // This face is also used for a partner who only stands somewhere.
    mood: { joy: [[1, 1.9]] },
  },
});

/** The friend on the left holds a scroll and moves the other arm; the one on the right spreads both. */
const unrolled = (seconds: number, nearArm: Pose, both: Pose) =>
  [seconds, together(holds.scroll, nearArm, both), together(arms.out, both)] as const;

/** New-year scrolls fall open, and they wish each other luck. */
const couplets = duet({
  apart: 0.26,
  turned: 8,
  middle: [0.03, 0, 0],
  // The scrolls of the friend on the right stay as long as this lasts, which is as long as the show.
  intro: {
    seconds: 8.6,
    beats: [
      [0.15, together(holds.scroll, arm.hip), together(arms.chest, body.low)],
      unrolled(0.8, arm.hip, body.tiptoe),
      unrolled(1.8, arm.hip, body.lean),
      unrolled(2.8, arm.hip, body.leanAway),
      unrolled(3.8, arm.open, look),
      unrolled(4.8, arm.open, body.tiptoe),
      unrolled(5.8, arm.hip, body.lean),
      unrolled(6.8, arm.hip, body.leanAway),
      unrolled(7.8, arm.hip, look),
    ],
    mood: {
      joy: [
        [0.8, 2.4],
        [4.6, 6.4],
      ],
      laugh: [
        [0.6, 3],
        [4.2, 7],
      ],
    },
  },
  end: together(holds.scroll, arm.hip, look),
  endRight: together(arms.chest, look),
  loop: { seconds: 3, beats: [[1.5, { shift: [0, 0.02, 0] }]], mood: { laugh: [[0, 3]] } },
});

/** Hands folded, they wish each other a happy new year; then they cheer at the fireworks. */
const wishes = duet({
  ...SPOT,
  intro: {
    seconds: 4.4,
    beats: [
      [0.6, together(arms.chest, look)],
      [1.1, together(arms.chest, body.bow)],
      [1.7, together(arms.chest, look)],
      [2.2, together(arms.chest, body.bow)],
      [2.9, together(arms.chest, body.up)],
      [3.5, cheer],
    ],
    mood: {
      shut: [
        [0.9, 1.4],
        [2, 2.5],
      ],
      laugh: [[2.8, 4.4]],
    },
  },
  end: together(arms.up, body.up),
  loop: {
    seconds: 3.2,
    beats: [
      [0.8, together(arms.up, body.leapt)],
      [1.6, together(arms.out, body.crouch)],
      [2.4, together(arms.up, body.leapt)],
    ],
    mood: { joy: [[0.4, 2]], laugh: [[0, 3.2]] },
  },
});

/** A spin each, and then side by side like heroes. */
const SIDE = { apart: 0.21, turned: -14 };
const heroic = together(arm.hip, onRight(arm.chest), { head: [-4, 12, 5], neck: [0, 5, 0] });
const pointsUp = together(arm.hip, onRight(arm.up), { head: [-12, -6, 0] });
const heroes = duet({
  ...SIDE,
  intro: {
    seconds: 4,
    beats: [
      [0, { shift: [-0.12, 0, 0] }],
      [0.7, together(arms.out, { shift: [-0.12, 0, 0] })],
      [1.9, together(arms.up, turned(360), { shift: [-0.03, 0.02, 0] })],
      [2.5, together(pointsUp, turned(360), body.tiptoe)],
      [3.2, together(pointsUp, turned(360))],
      [3.99, together(heroic, turned(360))],
    ],
    mood: {
      laugh: [
        [0.6, 1.8],
        [2.3, 3.4],
      ],
      joy: [[2.4, 3.4]],
    },
  },
  end: heroic,
  loop: {
    seconds: 3.6,
    beats: [
      [0.9, { shift: [0, 0.02, 0] }],
      [1.8, pointsUp],
      [2.7, { shift: [0, 0.02, 0] }],
    ],
    mood: { joy: [[1.4, 2.6]], laugh: [[1.2, 3]] },
  },
});

const acts = [highFive, heart, dance, couplets, wishes, heroes];
export default Object.assign(
  {},
  ...acts.flatMap(({ left, right }, act) => {
    const [partner, doll] = PARTNER_ACTS[act]!;
    return [named(left, partner.replace('?', 'nan'), partner.replace('?', 'nv')), named(right, doll)];
  }),
) as Record<string, ClipFile>;
