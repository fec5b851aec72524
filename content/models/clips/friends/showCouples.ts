/**
 * A partner (left) comes to the winner of a fashion show. He stands aside until the two pose together; the game puts
 * both into the middle.
 */
import type { AnimationId } from '../../../../src/contracts/rows';
import { ANIMATION_DB_ID } from '../../../../src/data/constants/resourceIds';
import type { ClipFile } from '../../../../src/platform/files3d/write';
import { held } from '../held';
import { arm, arms, body, onRight, ready, together, turned } from '../moves';
import type { Pose } from '../pose';
import { duet, friendClips, look, meet, UP } from './duet';

const SPOT = { apart: 0.27, turned: 26 };
/** Where they start: the winner is in the middle, her partner beside her. */
const COMES = { partner: [-0.3, 0, 0], winner: [-0.27, 0, 0] } as const;
const opening = (pose: Pose) => [0, { ...pose, shift: COMES.partner }, { ...pose, shift: COMES.winner }] as const;
const laughs = { joy: [[0.8, 2.4]], laugh: [[0.4, 4]] } as const;

/** He bows and offers his hand, she curtsies and takes it. */
const inHand = together(meet(SPOT, [-0.03, 1.02, 0.16], [1, 0.1, 0.1], [0, -1, 0.2]), onRight(arm.hip), look);
const invitation = duet({
  ...SPOT,
  end: inHand,
  intro: {
    seconds: 3.2,
    beats: [
      opening(look),
      ...held(0.7, 1.2, together(onRight(arm.chest), arm.back, body.bow), together(arms.skirt, body.curtsy)),
      [2, together(inHand, onRight(arm.out), body.tiptoe)],
    ],
    mood: laughs,
  },
  loop: {
    seconds: 4,
    beats: [
      [1, together(onRight(arm.out), body.leanAway)],
      [2, together(onRight(arm.up), body.tiptoe)],
      [3, together(onRight(arm.out), body.leanAway)],
    ],
    mood: laughs,
  },
});

/** She turns under his hand, and he applauds. */
const raised = together(meet(SPOT, [-0.02, 1.38, 0.1], [0.3, 1, 0], [1, 0, 0.2]), onRight(arm.hip), look);
const pirouette = duet({
  ...SPOT,
  end: raised,
  endRight: together(raised, onRight(arm.skirt)),
  intro: {
    seconds: 3.4,
    beats: [
      opening(look),
      [0.6, together(raised, body.tiptoe)],
      [1.5, together(raised, body.tiptoe), together(arms.out, turned(180), body.tiptoe)],
      [2.4, together(raised, body.tiptoe), together(arms.skirt, turned(360), body.tiptoe)],
      [2.401, together(raised, body.tiptoe), together(arms.skirt, turned(0), body.tiptoe)],
    ],
    mood: laughs,
  },
  loop: {
    seconds: 3.6,
    beats: [
      [0.9, body.leanAway],
      [1.8, together(onRight(arm.out), body.tiptoe)],
      [2.7, body.lean],
    ],
    mood: laughs,
  },
});

/** Back to back, like the stars of a poster. */
const BACKS = { apart: 0.23, turned: -42 };
const cool = together(arms.chest, { head: [-3, 22, 4], neck: [0, 10, 0] });
const poster = duet({
  ...BACKS,
  end: cool,
  intro: {
    seconds: 2.8,
    beats: [
      opening({}),
      [0.8, together(arms.out, { shift: [-0.1, 0.02, 0] })],
      [1.5, together(arms.hip, body.up)],
      [2.1, together(onRight(arm.up), arm.hip, body.tiptoe)],
    ],
    mood: laughs,
  },
  loop: {
    seconds: 4.2,
    beats: [
      [1, body.up],
      [2.1, together(arm.hip, onRight(arm.wave))],
      [3.2, body.up],
    ],
    mood: { joy: [[1.6, 2.8]], laugh: [[1.2, 3.2]] },
  },
});

/** They jump for joy, and clap hands. */
const clap = together(meet(SPOT, [-0.02, 1.34, 0.08], UP), onRight(arm.out), look);
const cheers = duet({
  ...SPOT,
  end: together(arms.up, body.up),
  intro: {
    seconds: 3,
    beats: [
      opening({}),
      [0.5, ready],
      [0.9, together(clap, body.leapt)],
      [1.3, together(clap, body.crouch)],
      [1.8, together(arms.up, body.leapt)],
      [2.3, together(arms.up, body.crouch)],
    ],
    mood: laughs,
  },
  loop: {
    seconds: 3.2,
    beats: [
      [0.7, together(arms.up, body.leapt)],
      [1.2, together(arms.out, body.crouch)],
      [2.1, together(clap, body.tiptoe)],
    ],
    mood: laughs,
  },
});

const couples = { invitation, pirouette, poster, cheers };

/** The panels load these two before the winner is known. */
const PRELOADED: Readonly<Record<string, AnimationId>> = {
  'npc_show_invitation-intro': ANIMATION_DB_ID.zouxiu_win_nan_zouxiu_nan01,
  'npc_show_invitation-idle': ANIMATION_DB_ID.zouxiu_win_nan_zouxiu_nan02,
};
const clipOf = (who: 'npc' | 'role', name: string, part: 'intro' | 'idle'): AnimationId => {
  const id = friendClips(`${who}_show_${name}`, part).body;
  return PRELOADED[id] ?? id;
};

/** The clips of one side of all poses: those that play once, or those that repeat. */
export const coupleClips = (who: 'npc' | 'role', part: 'intro' | 'idle') =>
  Object.keys(couples).map((name) => clipOf(who, name, part));

export default Object.fromEntries(
  Object.entries(couples).flatMap(([name, { left, right }]): [string, ClipFile][] => [
    [clipOf('npc', name, 'intro'), left.body[0]],
    [clipOf('npc', name, 'idle'), left.body[1]],
    [clipOf('role', name, 'intro'), right.body[0]],
    [clipOf('role', name, 'idle'), right.body[1]],
  ]),
);
