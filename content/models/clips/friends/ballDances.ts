/**
 * The dances at the end of the new-year show, by the winner (left) and the host. The game puts each of them 0.3 m from
 * the middle. A dance is four bars of the show's music, and repeats without a jump.
 */
import type { ClipFile } from '../../../../src/platform/files3d/write';
import { adores, arm, arms, body, cheer, onRight, together, turned, wavesBack } from '../moves';
import type { Pose } from '../pose';
import { type Duet, duet, friendClips, HEART, halfHeart, meet, type Spot, UP } from './duet';

const HOME = 0.3;
/** Half a bar. */
const STEP = 0.9;
export const DANCE_SECONDS = 8 * STEP;

export const look: Pose = { head: [0, 14, 4], neck: [0, 5, 0] };
const bounce: Pose = { shift: [0, 0.035, 0] };

type Step = Pose | readonly [left: Pose, right: Pose];
/** After a whole turn the dancer looks ahead again, so that she does not turn back. */
const settled = (pose: Pose): Pose => (pose.root ? { ...pose, root: [0, pose.root[1] % 360, 0] } : pose);
const AT_ONCE = 0.001;

/** One pose for each half bar; the last half bar leads back to `end`. */
function dance(spot: Spot, end: Pose, steps: readonly Step[], circle = 0): Duet {
  const beats = steps.flatMap((step, index) => {
    const [left, right] = 'length' in step ? step : [step, step];
    const seconds = (index + 0.9) * STEP;
    return [[seconds, left, right] as const, [seconds + AT_ONCE, settled(left), settled(right)] as const];
  });
  const mood = {
    joy: [
      [STEP, 2 * STEP],
      [5 * STEP, 6 * STEP],
    ],
    laugh: [
      [0.5 * STEP, 3 * STEP],
      [4.5 * STEP, 7.5 * STEP],
    ],
  } as const;
  return duet({ ...spot, home: HOME, end, circle, loop: { seconds: DANCE_SECONDS, beats, mood } });
}

const FACING = { apart: 0.27, turned: 60 };
const BESIDE = { apart: 0.3, turned: 14 };
const handInHand = together(meet(FACING, [-0.03, 1.06, 0.13], [1, 0.1, 0], [0, -1, 0.2]), { head: [-4, 0, 3] });
const handsUp = together(meet(FACING, [-0.03, 1.4, 0.08], [0.4, 1, 0], [1, 0, 0.2]), { head: [-8, 0, 3] });
const sideBySide = together(meet(BESIDE, [-0.03, 0.86, 0.14], [0.3, -1, 0.2], [0.4, 0, -1]), look);
/** The hands above the head, like a rabbit's ears. */
export const ears: Pose = { elbowL: [0, 0, 42], elbowR: [0, 0, -42], handL: [0, 0, -30], handR: [0, 0, 30] };

/** They circle each other, hand in hand, and open the other arm. */
const waltz = dance(
  FACING,
  together(handInHand, onRight(arm.out)),
  [
    bounce,
    body.tiptoe,
    bounce,
    together(onRight(arm.skirt), body.curtsy),
    bounce,
    body.tiptoe,
    together(onRight(arm.up), body.tiptoe),
  ],
  -360,
);

/** One turns under the raised hands, then the other. */
const turns = dance(FACING, together(handInHand, onRight(arm.hip)), [
  together(handsUp, body.tiptoe),
  [together(arms.skirt, turned(180)), together(handsUp, body.tiptoe)],
  [together(arms.out, turned(360), body.tiptoe), together(handsUp, body.lean)],
  together(handInHand, onRight(arm.out), body.curtsy),
  [together(handsUp, body.lean), together(arms.out, turned(180))],
  [together(handsUp, body.tiptoe), together(arms.skirt, turned(360), body.tiptoe)],
  together(handInHand, onRight(arm.out)),
]);

/** Side by side they swing their joined hands. */
const swing = dance(BESIDE, together(sideBySide, onRight(arm.hip)), [
  together(body.leanAway, body.legBack),
  together(body.lean, onRight(arm.out)),
  together(onRight(arm.up), body.tiptoe, body.leanAway),
  together(onRight(arm.hip), body.crouch, body.lean),
  together(onRight(arm.out), body.leanAway, body.legBack),
  together(onRight(arm.up), body.tiptoe),
  together(onRight(arm.cheek), body.lean),
]);

/** Rabbits: they hop away from each other and back, and clap hands. */
const HOPPING = { apart: 0.3, turned: 24 };
const hops = dance(HOPPING, together(arms.up, ears, look), [
  { ...body.leapt, shift: [-0.07, 0.12, 0] },
  { ...body.crouch, shift: [-0.1, -0.05, 0] },
  { ...body.leapt, shift: [-0.04, 0.12, 0] },
  together(meet(HOPPING, [-0.02, 1.34, 0.08], UP), onRight(arm.out), body.tiptoe),
  together(arms.shrug, body.lean),
  together(arms.shrug, body.leanAway),
  body.leapt,
]);

/** They gather stars from the sky, and give them to each other. */
const stars = dance({ apart: 0.3, turned: 20 }, together(arms.chest, look), [
  together(onRight(arm.up), arm.skirt, body.tiptoe, body.leanAway),
  together(onRight(arm.chest), arm.open, look),
  together(arms.up, body.tiptoe, body.up),
  together(arms.open, look, body.crouch),
  together(onRight(arm.up), arm.hip, body.tiptoe),
  adores,
  together(arms.open, body.up),
]);

/** Two wings of one butterfly. */
const butterfly = dance({ apart: 0.26, turned: -10 }, together(arm.hip, onRight(arm.out), look), [
  together(onRight(arm.up), body.tiptoe),
  together(onRight({ armL: [0, 0, -8] }), body.crouch),
  together(onRight(arm.up), body.tiptoe, body.lean),
  together(onRight(arm.out), body.legBack, body.leanAway),
  together(onRight(arm.up), body.tiptoe),
  together(onRight({ armL: [0, 0, -8] }), body.crouch),
  together(onRight(arm.up), body.leapt, body.up),
]);

/** Half a heart each, and a spin. */
const madeOfHands = halfHeart(onRight(arm.hip));
const hearts = dance(HEART, madeOfHands, [
  body.tiptoe,
  together(arms.cheek, body.leanAway, { shift: [-0.08, 0, 0] }),
  together(arms.chest, turned(180), { shift: [-0.12, 0, 0] }),
  together(arms.up, turned(360), body.tiptoe, { shift: [-0.08, 0.02, 0] }),
  together(arms.cheek, body.lean, { shift: [-0.04, 0, 0] }),
  together(madeOfHands, body.tiptoe),
  together(madeOfHands, body.crouch),
]);

/** Rockets rise, and they cheer. */
const fireworks = dance({ apart: 0.3, turned: 10 }, together(arms.chest, look), [
  together(arms.down, body.crouch, body.low),
  cheer,
  together(arms.out, body.crouch),
  together(arms.chest, body.crouch, body.low),
  cheer,
  wavesBack,
  together(onRight(arm.up), arm.hip, body.tiptoe, body.lean),
]);

const ballDances = { waltz, turns, swing, hops, stars, butterfly, hearts, fireworks };
export type BallDance = keyof typeof ballDances;

/** The clips of the doll and of the host, and the doll's face. */
export const ballClips = (name: BallDance) => ({
  role: friendClips(`role_ball_${name}`, 'idle').body,
  face: `face_ball-${name}`,
  npc: friendClips(`npc_ball_${name}`, 'idle').body,
});

export default Object.fromEntries(
  Object.entries(ballDances).flatMap(([name, { left, right }]): [string, ClipFile][] => {
    const clips = ballClips(name as BallDance);
    return [
      [clips.role, left.body[1]],
      [clips.face, left.face[1]],
      [clips.npc, right.body[1]],
    ];
  }),
);
