/** What people do in stories and at home. */
import { ARM, arm, armThrough, bounce, jump, type Motion, type Motions, sway, through } from './language';

/** Two steps on the spot; code moves the person along. */
export const steps = (stride: number) =>
  ({
    rise: sway(1, 2.5, 2, -0.25),
    look: 6,
    lean: 2,
    tilt: sway(0, 2, 1, 0.1),
    leftLeg: { swing: sway(-1, stride), knee: through(34, 2, 0, 10), raise: through(3, 0, 0, 0) },
    rightLeg: { swing: sway(7, -stride), knee: through(0, 10, 34, 2), raise: through(0, 0, 3, 0) },
  }) satisfies Partial<Motion>;

/**
 * Spread into the motion below that sits, which adds the seconds, because this part has none and
 * cannot be played alone. The body sinks by 26 pixels while both legs swing out to 62 and 70
 * degrees. The knees share one rhythm with opposite reach, so the feet dangle in turn: at phase
 * 1/8 the left knee is at 58 + 12 = 70 and the right at 62 - 12 = 50, and at phase 3/8 they are at
 * 46 and 74. Two whole swings fit into the motion, which brings both knees back to 58 and 62 at
 * its end.
 */
const seated = {
  rise: -26,
  tuck: 0.2,
  leftLeg: { swing: 62, knee: sway(58, 12, 2) },
  rightLeg: { swing: 70, knee: sway(62, -12, 2) },
} satisfies Partial<Motion>;

/**
 * Keep idle first: the opening pictures of the changing slots come from the first motion. The
 * order inside a motion counts too, as keys after a spread replace those in it, which gives run
 * its own rise in place of that from steps. Values in through that belong together need matching
 * steps. In happy the jump is off the ground from phase 0.2 to 0.8, and the five knee values reach
 * 60 at 0.4, 50 at 0.6 and 0 at 0.8, just for the landing. In eat three moods and three arm poses
 * both change every 0.64 seconds.
 */
export const everyday = {
  idle: {
    seconds: 3.2,
    tilt: sway(0, 2.2),
    lean: sway(0, 0.8, 1, -0.1),
    arms: arm(sway(24, 2, 2), sway(8, 3, 2, 0.15)),
  },
  /** Looks around. */
  idle2: { seconds: 3.2, look: through(0, -11, -11, 0, 6, 6), tilt: through(0, -6, -6, 0, 5, 5), arms: ARM.folded },
  /** Rocks on the feet and hums. */
  idle3: {
    seconds: 2.4,
    mood: 'content',
    sign: 'notes',
    roll: sway(0, 2.5),
    shift: sway(0, 4.5),
    tilt: sway(0, 6, 1, 0.1),
    arms: arm(sway(32, 6, 2), 26),
  },
  talk: {
    seconds: 2.64,
    mouth: 'talks',
    tilt: sway(1, 3),
    nod: sway(0, 1.2, 3),
    rightArm: armThrough(arm(30, 30), ARM.offering, arm(36, 44), arm(48, 66)),
  },
  walk: { seconds: 0.7, ...steps(14), leftArm: arm(sway(24, 14), 6), rightArm: arm(sway(24, 14), 14) },
  run: {
    seconds: 0.46,
    mood: 'glad',
    ...steps(26),
    rise: sway(6, 6, 2, 0.1),
    roll: 6,
    leftArm: arm(sway(38, 26), -88, 'fist'),
    rightArm: arm(sway(22, 26), 92, 'fist'),
  },
  wave: {
    seconds: 1.6,
    mood: 'glad',
    tilt: sway(-5, 2),
    lean: -3,
    rightArm: { ...arm(sway(92, 5, 3), sway(38, 24, 3, 0.12), 'open'), size: 1.15 },
  },
  happy: {
    seconds: 0.9,
    mood: 'laughing',
    sign: 'sparkles',
    ...jump(30),
    arms: armThrough(arm(50, 30), ARM.up, ARM.up),
    leftLeg: { knee: through(0, 0, 60, 50, 0), swing: through(0, 0, -8, -6, 0) },
  },
  joy: {
    seconds: 1.4,
    mood: 'laughing',
    sign: 'hearts',
    rise: bounce(6, 2),
    lean: sway(0, 4),
    tilt: sway(0, 7, 1, 0.08),
    arms: ARM.atCheek,
  },
  /** Cheers. */
  huanhu: {
    seconds: 1,
    mood: 'dazzled',
    rise: bounce(14, 2),
    tilt: sway(0, 5),
    leftArm: arm(sway(105, 22), 30, 'fist'),
    rightArm: arm(sway(105, -22), 30, 'fist'),
  },
  smile: { seconds: 2.4, mood: 'content', tilt: sway(6, 2), lean: 1.5, arms: ARM.folded },
  laugh: {
    seconds: 1.2,
    mood: 'laughing',
    rise: bounce(3, 5),
    lean: -4,
    tilt: sway(-7, 1.5, 5),
    nod: -3,
    leftArm: arm(30, -92),
    rightArm: ARM.atMouth,
  },
  shy: {
    seconds: 2.4,
    mood: 'shy',
    nod: 3,
    look: -6,
    tilt: sway(-6, 2),
    lean: sway(0, 2),
    arms: ARM.folded,
    rightLeg: { swing: -5, knee: sway(10, 6, 2) },
  },
  think: {
    seconds: 2.8,
    mood: 'puzzled',
    tilt: sway(8, 2),
    nod: -2,
    look: sway(2, 3),
    leftArm: ARM.crossed,
    rightArm: ARM.atChin,
  },
  surprise: {
    seconds: 1.4,
    mood: 'surprised',
    rise: through(0, 16, 0, 0, 0, 0, 0, 0),
    stretch: through(0, 0.06, -0.04, 0.01, 0, 0, 0, 0),
    lean: -4,
    nod: -2,
    arms: arm(through(50, 84, 62, 62, 62, 62), 76, 'open'),
  },
  sad: { seconds: 3, mood: 'sad', nod: 5, tilt: sway(5, 1.5), stretch: sway(-0.015, 0.01), arms: ARM.limp },
  cry: {
    seconds: 1.2,
    mood: 'crying',
    stretch: sway(0, 0.018, 4),
    tilt: sway(0, 4),
    arms: arm(sway(104, 4, 2), sway(94, 7, 2), 'fist'),
  },
  eat: {
    seconds: 1.92,
    mood: ['glad', 'content', 'content'],
    mouth: 'chews',
    nod: sway(1, 1.2, 6),
    tilt: 3,
    leftArm: arm(30, -92),
    rightArm: armThrough(arm(70, 110), ARM.atMouth, ARM.atMouth),
  },
  /** Is carried through the air and kicks. */
  dangle: {
    seconds: 0.7,
    mood: 'glad',
    stretch: 0.03,
    roll: sway(0, 4),
    tilt: sway(0, 5, 1, 0.15),
    arms: arm(sway(118, 8, 2), 20, 'open'),
    leftLeg: { swing: sway(-4, 20), knee: sway(24, 20, 1, 0.1) },
    rightLeg: { swing: sway(4, -20), knee: sway(24, -20, 1, 0.1) },
  },
  sit: { seconds: 3.2, ...seated, tilt: sway(0, 3), arms: arm(22, -12) },
  /** Lies on the ground line, with the head to the left. */
  sleep: {
    seconds: 3.6,
    mood: 'asleep',
    roll: -75,
    rise: -66,
    shift: 32,
    tilt: 8,
    arms: ARM.atHeart,
    rightLeg: { swing: 6, knee: 20 },
  },
} satisfies Motions;
