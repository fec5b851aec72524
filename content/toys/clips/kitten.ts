/** The kitten stands between her friends: the robot is on her right, the piggy bank on her left. */
import type { ClipFile } from '../../../src/platform/files3d/write';
import { act, type Pose, together } from '../acting';
import { armsUp, glad, hop, inTurn, looksUp, stands, wave } from './poses';

/**
 * Left hands have positive x, right hands negative. Open, the hands are 0.32 apart, and closed
 * still 0.1, which leaves room for their thickness. The closed pose also serves without clapping,
 * where the kitten presses a gift to her heart, so a change here shows there too.
 */
const claps = (open: boolean): Pose => ({
  left: [open ? 0.16 : 0.05, 0.6, 0.24],
  right: [open ? -0.16 : -0.05, 0.6, 0.24],
});
/**
 * A negative second angle turns her to her right, towards the robot, and a positive one to her
 * left, towards the piggy bank. The head turns much further than the body, 34 degrees against 10.
 */
const toRobot: Pose = { head: [2, -34, 0], lean: [0, -10, 2] };
const toPig: Pose = { head: [-4, 32, 0], lean: [0, 10, -2] };
/**
 * There is no head angle here on purpose of use: 'tz_anim-idle08' adds one per key, -30, 24, -24
 * and 24, 0.18 seconds apart, to shake the head while hands and face stay as they are.
 */
const refuses: Pose = {
  left: [0.1, 0.62, 0.25],
  right: [-0.2, 0.64, 0.26],
  lean: [-8, 0, -6],
  eyes: 'tight',
  mouth: 'wavy',
  emote: 'stink',
};
/**
 * This pose joins the clips with the box: 'tz_anim-idle10' ends in it, and 'tz_anim-idle12' and
 * 'tz_anim-idle13' start from it. Change it here rather than in one clip, or the hands jump
 * between them.
 */
const carries: Pose = { left: [0.11, 0.47, 0.25], right: [-0.11, 0.47, 0.25] };
/**
 * Built on `carries`, so the box stays put while she only turns her head. 'tz_anim-idle11' starts
 * and ends with it.
 */
const wonders: Pose = { ...carries, mouth: 'oh', emote: 'question' };
/** The box with plasters is in front of the hurt friend. */
const opens: Pose = { ...glad, left: [0.11, 0.62, 0.3], right: [-0.11, 0.62, 0.3] };
/**
 * The hands swap heights: `up` puts the left at 0.64 and the right at 0.48, otherwise the reverse.
 * `inTurn` passes true for the first time and then alternates, so the odd counts used here, seven
 * and three, begin and end with the left hand up.
 */
const heals = (up: boolean): Pose => ({
  left: [0.12, up ? 0.64 : 0.48, 0.32],
  right: [-0.12, up ? 0.48 : 0.64, 0.32],
  ...glad,
  emote: 'sparkle',
});

/**
 * An offset to the hand of the key pose, not a place of its own. Four rounds in 1.6 seconds take
 * 0.4 seconds each, so at 0.1 seconds the hand is 0.06 further out, at x 0.36. The 1.6 must match
 * the clip's length, or the movement breaks off in the middle of a round.
 */
const waves = (now: number): Pose => ({ left: [0.06 * wave(now, 1.6, 4), 0, 0] });

/**
 * Times are in seconds and rise within a clip, up to at most its length. `hop` adds five keys and
 * ends 0.54 after its start, so the next key must come later: in 'tz_anim-idle03' the hop from 0.7
 * is over at 1.24, before the key at 1.5. An empty pose as the last key brings her back to rest.
 */
export const kittenClips: Readonly<Record<string, ClipFile>> = {
  'tz_anim-idle01': act({
    seconds: 1.6,
    keys: [[0, { ...glad, left: [0.3, 0.82, 0.1] }]],
    always: waves,
  }),
  'tz_anim-idle02': stands([0.5, 1.6]),
  /** The kitten's ears are back: they wobble, and then stay. */
  'tz_anim-idle03': act({
    seconds: 1.5,
    keys: [
      [0, { off: [0, 0.12, 0], eyes: 'wide', mouth: 'oh' }],
      [0.14, { tall: 0.84, eyes: 'tight', mouth: 'oh' }],
      [0.28, { tall: 1.08, ears: [0, 0, 16], head: [0, 0, 8], eyes: 'wide' }],
      [0.42, { ears: [0, 0, -13], head: [0, 0, -6], eyes: 'wide' }],
      [0.56, { ears: [0, 0, 8], eyes: 'open' }],
      ...hop(0.7, 0.1, { ...glad, ...armsUp, emote: 'heart' }),
      [1.5, {}],
    ],
  }),
  /** The kitten looks at the thing that the robot has. */
  'tz_anim-idle04': act({
    seconds: 0.9,
    keys: [[0, { ...toRobot, emote: 'question', mouth: 'oh' }]],
    // Only the sideways lean moves. Added to the 2 degrees of `toRobot`, it swings between -2 and
    // 6.
    always: (now) => ({ lean: [0, 0, 4 * wave(now, 0.9)] }),
  }),
  /** The arm of the piggy bank. */
  'tz_anim-idle05': act({
    seconds: 1.9,
    grip: { L: 'giving' },
    keys: [
      [0, looksUp],
      [0.25, together(looksUp, armsUp)],
      [0.6, together(looksUp, { left: [0.15, 1.18, 0.03] })],
      [0.72, together(glad, { left: [0.2, 1.02, 0.1], tall: 0.9 })],
      [1.06, together(glad, toPig, { left: [0.5, 0.47, 0.15] })],
      [1.25, together(glad, toPig, { left: [0.4, 0.55, 0.15] })],
      ...hop(1.3, 0.06, { ...glad, ...toPig, ...claps(false) }),
      [1.9, {}],
    ],
  }),
  /** A good drumstick: the kitten gives it away at once. */
  'tz_anim-idle06': act({
    seconds: 1.9,
    grip: { L: 'giving' },
    keys: [
      [0, looksUp],
      [0.3, together(looksUp, { tall: 0.82, left: [0.26, 0.7, 0.1] })],
      [0.58, together(looksUp, { at: [0, 0.26, 0], tall: 1.06, left: [0.05, 1.1, 0.12], right: [-0.3, 0.6, 0] })],
      [0.8, together(glad, { tall: 0.86, left: [0.2, 0.85, 0.2] })],
      [1.15, together(glad, toPig, { left: [0.38, 0.75, 0.12] })],
      [1.4, together(glad, toPig, claps(true))],
      [1.52, together(glad, toPig, claps(false))],
      [1.64, together(glad, toPig, claps(true))],
      [1.9, {}],
    ],
  }),
  /** The kitten would like to have that. */
  'tz_anim-idle07': act({
    seconds: 1.5,
    keys: [
      [0, toPig],
      ...inTurn([0.15, 0.3, 0.45, 0.6, 0.75, 0.9, 1.05], (isOpen) => ({
        ...toPig,
        ...claps(isOpen),
        eyes: 'love',
        mouth: 'laugh',
        emote: 'note',
      })),
      [1.5, {}],
    ],
    // The absolute value turns each dip of the sine into another bounce, so she never sinks below
    // the floor. Two rounds thus give four bounces of 0.375 seconds, and the height is 0 at both
    // ends of the clip.
    always: (now) => ({ at: [0, Math.abs(0.04 * wave(now, 1.5, 2)), 0] }),
  }),
  /** The kitten smells something bad. */
  'tz_anim-idle08': act({
    seconds: 1.5,
    keys: [
      [0, toRobot],
      [0.2, together(refuses, { head: [0, -30, 0] })],
      [0.38, together(refuses, { head: [0, 24, 0] })],
      [0.56, together(refuses, { head: [0, -24, 0] })],
      [0.74, together(refuses, { head: [0, 24, 0] })],
      [1.1, refuses],
      [1.5, {}],
    ],
  }),
  /** The kitten takes what the robot gives her, and presses it to her heart. */
  'tz_anim-idle09': act({
    seconds: 1.7,
    keys: [
      [0, together(toRobot, { eyes: 'wide', mouth: 'oh' })],
      [0.45, together(toRobot, glad, { right: [-0.34, 0.62, 0.16] })],
      [0.7, { ...glad, ...claps(false), lean: [0, 0, 6], emote: 'heart' }],
      [1, { ...glad, ...claps(false), lean: [0, 0, -6], emote: 'heart' }],
      [1.3, { ...glad, ...claps(false), lean: [0, 0, 6], emote: 'heart' }],
      [1.7, {}],
    ],
  }),
  /** The box with plasters. */
  'tz_anim-idle10': act({
    seconds: 1.2,
    grip: { L: 'carrying' },
    keys: [
      [0, looksUp],
      [0.3, together(looksUp, { tall: 0.82, left: [0.26, 0.7, 0.1], right: [-0.26, 0.7, 0.1] })],
      [0.58, together(looksUp, { at: [0, 0.26, 0], tall: 1.06, left: [0.12, 1.12, 0.05], right: [-0.12, 1.12, 0.05] })],
      [0.82, together(carries, { tall: 0.82, eyes: 'tight' })],
      [1.2, carries],
    ],
  }),
  /** The kitten wonders whom to help first. */
  'tz_anim-idle11': act({
    seconds: 2.4,
    grip: { L: 'carrying' },
    keys: [
      [0, wonders],
      [0.4, together(wonders, { head: [0, -34, 6] })],
      [1, together(wonders, { head: [0, -34, 6] })],
      [1.5, together(wonders, { head: [0, 34, -6] })],
      [2.1, together(wonders, { head: [0, 34, -6] })],
      [2.4, wonders],
    ],
  }),
  'tz_anim-idle12': act({
    seconds: 2.6,
    grip: { L: 'carrying' },
    keys: [[0, carries], [0.3, opens], ...inTurn([0.55, 0.8, 1.05, 1.3, 1.55, 1.8, 2.05], heals), [2.6, {}]],
  }),
  'tz_anim-idle13': act({
    seconds: 1.4,
    grip: { L: 'carrying' },
    keys: [[0, carries], [0.3, opens], ...inTurn([0.5, 0.7, 0.9], heals), [1.4, {}]],
  }),
  /** The robot carries the kitten. */
  'tz_anim-idle14': act({
    seconds: 1.6,
    keys: [
      [
        0,
        {
          at: [-0.3, 0.27, 0.02],
          turn: [0, -24, 10],
          steps: [70, 50],
          left: [0.32, 0.86, 0.12],
          right: [-0.36, 0.62, 0.05],
          ...glad,
          emote: 'heart',
        },
      ],
    ],
    // The legs swing against each other around the 70 and 50 of the key: when the first is at 90,
    // the second is at 30. Whole rounds in 1.6 seconds bring everything back to where it started.
    always: (now) => ({ steps: [20 * wave(now, 1.6, 2), -20 * wave(now, 1.6, 2)], turn: [0, 0, 3 * wave(now, 1.6)] }),
  }),
  /** The kitten dances hand in hand with the piggy bank. */
  'tz_anim-idle15': act({
    seconds: 1.2,
    keys: [
      [
        0,
        {
          left: [0.35, 0.62, 0.1],
          right: [-0.3, 0.7, 0.1],
          lean: [0, 8, 0],
          head: [0, 18, 0],
          ...glad,
          emote: 'heart',
        },
      ],
    ],
    // This is one half of a pair with 'jz_anim-idle09'. Her left hand and his right start at
    // height 0.62 and get the same offset, so the joined hands rise to 0.75 and fall to 0.49
    // together. Length, bounce and hand offsets have to be changed in both clips, or the hands
    // come apart.
    always: (now) => ({
      at: [0, Math.abs(0.07 * wave(now, 1.2)), 0],
      left: [0, 0.13 * wave(now, 1.2), 0],
      right: [0, -0.13 * wave(now, 1.2), 0],
      lean: [0, 0, 6 * wave(now, 1.2)],
    }),
  }),
};
