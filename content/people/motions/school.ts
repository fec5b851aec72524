/** What people do in the classroom, the canteen and the music room. */
import { everyday, steps } from './everyday';
import { ARM, arm, armThrough, bounce, jump, type Motion, type Motions, sway, through } from './language';

/**
 * Shared by the five songs, which add their own seconds. A song that wants another mood must name
 * it after the spread, as sing2 does with glad, or singing would win. The right arm keeps the
 * microphone at the head, so songs move only the left arm and leave arms and rightArm alone. The
 * check against Motion also keeps words such as 'sings' from widening to plain strings, which
 * would no longer fit a motion.
 */
const singing = {
  mood: 'singing',
  mouth: 'sings',
  holds: 'microphone',
  rightArm: arm(22, 172, 'fist'),
} satisfies Partial<Motion>;

/**
 * These are merged after the everyday motions, so a name used in both would replace the everyday
 * one. In move the order of the spreads decides: mood, arms and stretch stay from cry, while steps
 * replaces its tilt and adds the legs. In atk, shift, lean and the right arm have five values
 * each, so they change together every 0.18 seconds: first back by 8 pixels with the arm lifted to
 * 125 degrees, then forward to 16 with the arm straight at 100. Adding a value to just one of them
 * would pull the blow apart. The hand is a fist throughout, taken from the second pose.
 */
export const school = {
  /** Walks off in tears. */
  move: { ...everyday.cry, seconds: 0.8, ...steps(11) },
  /** Raises a hand. */
  hand: {
    seconds: 1.6,
    mood: 'glad',
    rise: bounce(4, 3),
    lean: -12,
    tilt: -12,
    rightArm: { ...arm(sway(122, 4, 3), 18, 'open'), size: 1.35 },
  },
  scorn: {
    seconds: 2.2,
    mood: 'smug',
    lean: -3,
    tilt: sway(-8, 2),
    look: -7,
    nod: -3,
    arms: ARM.crossed,
    rightLeg: { swing: 9, raise: bounce(3, 4) },
  },
  /** Is envious. */
  xianmu: {
    seconds: 1.8,
    mood: 'dazzled',
    mouth: 'chews',
    lean: 6,
    tilt: sway(4, 3),
    look: 6,
    leftArm: ARM.folded,
    rightArm: ARM.atChin,
  },
  /** Adores somebody. */
  chongbai: {
    seconds: 1.4,
    mood: 'dazzled',
    sign: 'hearts',
    rise: bounce(5, 2),
    tilt: sway(0, 6),
    lean: sway(0, 3),
    arms: ARM.atHeart,
  },
  /** Eats something that tastes good. */
  haochi: {
    seconds: 1.4,
    mood: 'loving',
    tilt: sway(0, 8),
    lean: sway(0, 3, 1, -0.1),
    arms: ARM.atCheek,
    leftLeg: { swing: -6, knee: sway(50, 12, 2) },
  },
  /** Eats something that tastes bad. */
  nanchi: {
    seconds: 1.2,
    mood: 'disgusted',
    lean: -7,
    tilt: -5,
    look: sway(-2, 7, 3),
    leftArm: ARM.atHeart,
    rightArm: arm(66, sway(70, 20, 3), 'open'),
  },
  /** Stamps with anger. */
  shengqi: {
    seconds: 0.9,
    mood: 'angry',
    stretch: sway(0, 0.025, 2),
    tilt: sway(0, 3),
    arms: arm(sway(36, 8, 2), -14, 'fist'),
    leftLeg: { raise: through(0, 12, 0, 0) },
    rightLeg: { raise: through(0, 0, 0, 12) },
  },
  /** Tells somebody off. */
  jiaoxun: {
    seconds: 1.3,
    mood: 'angry',
    mouth: 'scolds',
    lean: 6,
    look: 5,
    nod: sway(0, 1.5, 3),
    leftArm: ARM.onHip,
    rightArm: arm(72, sway(66, 18, 3), 'point'),
  },
  /** Shows her magic. */
  skill: {
    seconds: 1,
    mood: 'winking',
    holds: 'wand',
    ...jump(20),
    tilt: -6,
    leftArm: ARM.spread,
    rightArm: armThrough(arm(50, 40), arm(112, 34, 'fist'), arm(104, 16)),
  },
  /** Casts a spell to the right. */
  atk: {
    seconds: 0.9,
    mood: 'bold',
    holds: 'wand',
    shift: through(0, -8, 16, 14, 4),
    lean: through(0, -9, 11, 9, 2),
    look: 6,
    leftArm: ARM.onHip,
    rightArm: armThrough(arm(40, 30), arm(125, 45, 'fist'), arm(100, 0), arm(98, 0), arm(60, 20)),
  },
  /** Is hit by a spell from the right. */
  hit: {
    seconds: 0.7,
    mood: 'hurt',
    shift: through(0, -20, -14, -5),
    roll: through(0, -11, -5, 2),
    tilt: through(0, -10, 4, 0),
    arms: armThrough(ARM.rest, ARM.spread, arm(60, 40), arm(36, 16)),
  },
  sing1: { seconds: 2.24, ...singing, lean: sway(0, 3), tilt: sway(0, 5, 1, 0.1) },
  sing2: {
    seconds: 2.24,
    ...singing,
    mood: 'glad',
    sign: 'notes',
    rise: bounce(5, 4),
    tilt: sway(0, 5, 2),
    leftArm: ARM.onHip,
  },
  sing3: {
    seconds: 2.24,
    ...singing,
    lean: sway(-3, 3),
    nod: -3,
    leftArm: armThrough(ARM.folded, ARM.offering, ARM.spread, ARM.offering),
  },
  sing4: {
    seconds: 2.24,
    ...singing,
    mood: 'laughing',
    sign: 'notes',
    shift: sway(0, 9, 2),
    roll: sway(0, 4, 2),
    leftArm: arm(108, sway(30, 24, 2), 'open'),
  },
  sing5: {
    seconds: 1.12,
    ...singing,
    mood: 'winking',
    ...jump(26),
    tilt: 5,
    leftArm: arm(sway(118, 8), 14, 'point'),
    leftLeg: { knee: through(0, 0, 64, 56, 0) },
  },
} satisfies Motions;
