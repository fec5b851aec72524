/**
 * The nine dances of dance-with-me. A partner (left) and the player's doll (right) meet, dance for four bars, and take
 * a bow where they stood before, so that a dance can repeat.
 */
import type { ClipFile } from '../../../../src/platform/files3d/write';
import { namesOf } from '../../../pipeline/namesOf';
import { faceClip } from '../face';
import { arm, arms, body, onRight, together } from '../moves';
import { clip, type Pose } from '../pose';
import { ears, look } from './ballDances';
import { BEAT, type Couple, couple, HOMES, type Hold, type Moment, type Moments } from './ballroom/couple';

const BEATS = 12;
export const DANCE_SECONDS = BEATS * BEAT;

/** How a partner greets, and what the free arm does meanwhile. */
interface Manners {
  readonly greets: Pose;
  readonly rests: Pose;
}
const boy: Manners = {
  greets: together(onRight(arm.chest), arm.back, { spine: [22, 0, 0], chest: [16, 0, 0], head: [8, 0, 0] }),
  rests: onRight(arm.back),
};
const girl: Manners = { greets: together(arms.skirt, body.curtsy), rests: onRight(arm.skirt) };
const curtsy = girl.greets;

const FULL_TURN = 360;

/** Both hands, as they hold them face to face. */
const hands = { near: [0, 1.03, -0.08], far: [0, 1.03, 0.1] } satisfies Moment;
const handsHigh = { near: [0, 1.36, -0.07], far: [0, 1.36, 0.09] } satisfies Moment;
/** One hand holds the other one's arm, and the other two hands are stretched out. */
const embrace = { near: [0, 1.08, -0.1, 0.09], far: [0, 1.12, 0.2] } satisfies Moment;
const inHand: Hold = [0, 1, 0.1];
const face = { apart: 0.26, open: 36, at: [0, 0] } satisfies Moment;
const beside = { apart: 0.27, open: 78, at: [0, 0] } satisfies Moment;

/** The two part and take a bow. */
const farewell = (manners: Manners, from: number): Moments => [
  [from, { apart: 0.4, open: 90, at: [-0.1, 0], near: [0, 1.08, 0.06], both: together(onRight(arm.open), look) }],
  [from + 0.9, { partner: manners.greets, doll: curtsy }],
];

type Dance = (partner: Manners) => Moments;

/** They circle each other in each other's arms, first slowly, then faster. */
const waltz: Dance = (partner) => [
  [0.9, { partner: partner.greets, doll: curtsy }],
  [2.2, { ...face, ...embrace, both: body.up }],
  [5.6, { ...embrace, round: FULL_TURN }],
  [6.2, { ...embrace, round: FULL_TURN, both: body.lean }],
  [9.4, { ...embrace, round: 2 * FULL_TURN, both: body.up }],
  ...farewell(partner, 10.6),
];

/** Side by side and hand in hand they stride ahead, and then they change places. */
const minuet: Dance = (partner) => [
  [1.6, { ...beside, near: inHand, both: together(onRight(arm.out), look) }],
  [3, { at: [0, 0.35], near: [0, 1.1, 0.12], both: together(onRight(arm.hip), body.up), partner: partner.rests }],
  [3.8, { near: inHand, partner: partner.greets, doll: curtsy }],
  [5, { ...face, at: [0, 0.1], near: [0, 1.3, 0], both: together(onRight(arm.out), body.up) }],
  [7.4, { round: 180, near: [0, 1.34, 0], both: together(onRight(arm.out), look) }],
  [9.6, { round: FULL_TURN, near: [0, 1.3, 0], both: onRight(arm.skirt), partner: partner.rests }],
  ...farewell(partner, 10.6),
];

/** They take both hands, lean back, and whirl around. */
const whirl: Dance = (partner) => [
  [0.8, { both: together(arms.open, look) }],
  [1.8, { ...face, ...hands, apart: 0.29, both: body.crouch }],
  [3, { ...hands, round: 90, both: { spine: [-5, 0, 0], head: [-4, 0, 6] } }],
  [8, { ...hands, round: 3 * FULL_TURN - 60, both: { spine: [-8, 0, 0], head: [-6, 0, 6] } }],
  [9.4, { ...hands, round: 3 * FULL_TURN, both: body.up }],
  ...farewell(partner, 10.6),
];

/** They clap: their own hands, each other's, and again after a spin. */
const clapping: Dance = (partner) => {
  const own = { both: together(arms.chest, look, body.crouch) };
  const high = { ...handsHigh, both: { shift: [0, 0.09, 0], head: [-6, 10, 0] } } satisfies Moment;
  const facing = { apart: 0.27, open: 58, at: [0, 0] } satisfies Moment;
  return [
    [0.5, { both: together(arms.open, look) }],
    [1, { ...facing, ...own }],
    [1.5, high],
    [2, own],
    [2.5, { near: [0, 1.22, 0.08], both: together(onRight(arm.up), body.leanAway, body.tiptoe) }],
    [3, own],
    [3.5, { at: [0.08, 0], near: [0, 0.95, 0.1], both: together(onRight(arm.hip), body.lean, body.crouch) }],
    [4, { at: [-0.06, 0], ...own }],
    [4.5, high],
    [5, { apart: 0.33, both: together(arms.down, body.crouch, body.low) }],
    [7, { partnerSpins: -FULL_TURN, dollSpins: FULL_TURN, both: together(arms.up, body.tiptoe) }],
    [7.5, { apart: 0.27, at: [0, 0], ...own }],
    [8, high],
    [8.5, own],
    [9, high],
    [9.5, { ...handsHigh, both: body.crouch }],
    ...farewell(partner, 10.5),
  ];
};

/** Each lets the other one spin far out, and back in. */
const parasol: Dance = (partner) => {
  const atArmsLength = { apart: 0.36, near: [0, 1.12, 0.06] } satisfies Moment;
  return [
    [1.2, { ...beside, near: inHand, both: together(onRight(arm.hip), look, body.crouch) }],
    [2, { ...atArmsLength, both: together(onRight(arm.up), body.leanAway, body.tiptoe) }],
    [2.8, { apart: 0.28, near: [0, 1.3, 0.06], both: together(onRight(arm.chest), body.lean, body.crouch) }],
    [
      4.8,
      {
        apart: 0.36,
        dollSpins: FULL_TURN,
        doll: together(arms.out, body.tiptoe),
        partner: together(arm.up, partner.rests, body.crouch),
      },
    ],
    [5.6, { ...atArmsLength, both: together(onRight(arm.up), body.leanAway) }],
    [6.4, { apart: 0.28, near: [0, 1.3, 0.06], both: together(onRight(arm.chest), body.lean, body.crouch) }],
    [
      8.4,
      {
        apart: 0.36,
        partnerSpins: -FULL_TURN,
        partner: together(arms.out, body.tiptoe),
        doll: together(arm.up, onRight(arm.skirt), body.crouch),
      },
    ],
    [9.4, { ...beside, near: [0, 1.2, 0.1], both: together(onRight(arm.up), body.tiptoe, look) }],
    ...farewell(partner, 10.6),
  ];
};

/** Two rabbits hop around each other. */
const rabbits: Dance = (partner) => {
  const earsUp = together(arms.up, ears);
  const paws = together(arms.chest, { handL: [0, 0, -50], handR: [0, 0, 50] });
  const hop = (pose: Pose) => together(pose, { shift: [0, 0.11, 0] });
  const land = (pose: Pose) => together(pose, body.crouch);
  return [
    [0.5, { both: land(earsUp) }],
    [1, { ...beside, apart: 0.32, both: hop(earsUp) }],
    [1.5, { both: land(earsUp) }],
    [2, { both: hop(paws) }],
    [2.5, { open: 40, apart: 0.3, both: land(paws) }],
    ...[1, 2, 3, 4, 5, 6].flatMap((count): Moments => {
      const pose = count % 2 ? paws : earsUp;
      return [
        [2 + count, { round: count * 60 - 30, both: hop(pose) }],
        [2.5 + count, { round: count * 60, both: land(pose) }],
      ];
    }),
    [9.2, { ...face, ...handsHigh, round: FULL_TURN, both: { shift: [0, 0.11, 0] } }],
    [9.7, { ...handsHigh, both: body.crouch }],
    ...farewell(partner, 10.7),
  ];
};

/** Two swans glide past each other, back to back, without turning. */
const swans: Dance = (partner) => {
  const high = together(arms.out, body.up);
  const low = together(arms.down, body.low);
  return [
    [1, { both: high }],
    [2, { apart: 0.33, open: 50, at: [0, 0], both: low }],
    [3, { both: high }],
    [5, { round: 180, partnerSpins: -180, dollSpins: -180, both: low }],
    [6.2, { round: 270, partnerSpins: -270, dollSpins: -270, both: high }],
    [7.4, { round: FULL_TURN, partnerSpins: -FULL_TURN, dollSpins: -FULL_TURN, both: low }],
    [8.4, { apart: 0.27, ...handsHigh, both: body.tiptoe }],
    [9.4, { ...handsHigh, both: body.lean }],
    ...farewell(partner, 10.6),
  ];
};

/** Cheek to cheek they stalk along like cats, and one leans back on the other one's arm. */
const tango: Dance = (partner) => {
  const stretched = { near: [0, 1.06, -0.1, 0.1], far: [0.02, 1.1, 0.24] } satisfies Moment;
  return [
    [0.7, { both: together(arms.hip, body.up) }],
    [1.8, { ...face, ...stretched, apart: 0.25, open: 35, both: look }],
    [3.6, { ...stretched, at: [0.16, 0.1], both: body.crouch }],
    [4.2, { ...stretched, both: together(body.up, look) }],
    [6, { ...stretched, at: [-0.14, 0.1], both: body.crouch }],
    [6.6, { ...stretched, round: 0, both: body.up }],
    [8.2, { ...stretched, at: [0, 0.1], round: FULL_TURN, both: body.up }],
    [
      9.2,
      {
        ...stretched,
        partner: { spine: [14, 0, 0], chest: [8, 0, 0], shift: [0, -0.04, 0] },
        doll: { spine: [-16, 0, 0], chest: [-14, 0, 0], head: [-14, 0, 0], shift: [0, -0.05, 0] },
      },
    ],
    ...farewell(partner, 10.6),
  ];
};

/** Rockets rise, and sparks rain down on two who cheer. */
const fireworks: Dance = (partner) => [
  [0.8, { both: together(arms.down, body.crouch, body.low) }],
  [1.4, { ...beside, apart: 0.3, both: together(arms.up, body.up, { shift: [0, 0.14, 0] }) }],
  [2, { both: together(arms.out, body.crouch) }],
  [2.8, { near: inHand, both: together(onRight(arm.chest), body.crouch, body.low) }],
  [3.4, { near: [0, 1.34, 0.06], both: together(onRight(arm.up), body.up, { shift: [0, 0.14, 0] }) }],
  [4, { near: [0, 1.2, 0.1], both: together(onRight(arm.out), body.crouch) }],
  [4.8, { ...face, ...hands, both: look }],
  [7.6, { ...hands, round: FULL_TURN, both: body.up }],
  [8.2, { ...hands, both: together(body.crouch, body.low) }],
  [8.8, { ...handsHigh, both: { shift: [0, 0.13, 0], head: [-10, 0, 0] } }],
  [9.4, { both: together(arms.out, body.crouch) }],
  ...farewell(partner, 10.5),
];

/** By their names, in the order of the cells that start them. */
export const togetherDances = { waltz, minuet, whirl, clapping, parasol, rabbits, swans, tango, fireworks };
export type TogetherDance = keyof typeof togetherDances;

export const coupleOf = (name: TogetherDance, partner: 'boy' | 'girl'): Couple =>
  couple(BEATS, togetherDances[name](partner === 'boy' ? boy : girl));

/** The clips of the player's doll, and those of a boy and a girl who dance with her. */
export const togetherClips = (name: TogetherDance) => ({
  doll: `together_doll-${name}`,
  boy: `together_nan-${name}`,
  girl: `together_nv-${name}`,
});
/** The doll's face in all of these dances. */
export const TOGETHER_FACE = 'face_together-smiles';

const KEYS_A_SECOND = 20;
/** The game has already put each of them in their place. */
const written = (dancer: (time: number) => Pose, home: number): ClipFile =>
  clip(
    DANCE_SECONDS,
    (share) => {
      const pose = dancer(share * DANCE_SECONDS);
      const [x, y, z] = pose.shift!;
      return { ...pose, shift: [x - home, y, z] };
    },
    Math.round(DANCE_SECONDS * KEYS_A_SECOND),
  );
const smiles = faceClip({
  duration: DANCE_SECONDS,
  joy: [
    [2.6, 3.6],
    [5.4, 6.3],
  ],
  laugh: [
    [1, 3.9],
    [4.8, 6.6],
  ],
});

const dances = Object.fromEntries(
  namesOf(togetherDances).flatMap((name): [string, ClipFile][] => {
    const clips = togetherClips(name);
    const withBoy = coupleOf(name, 'boy');
    return [
      [clips.doll, written(withBoy.doll, HOMES.doll)],
      [clips.boy, written(withBoy.partner, HOMES.partner)],
      [clips.girl, written(coupleOf(name, 'girl').partner, HOMES.partner)],
    ];
  }),
);
export default { ...dances, [TOGETHER_FACE]: smiles };
