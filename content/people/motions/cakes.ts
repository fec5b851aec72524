/** How people dance on cakes. Code lifts them; here they take off, turn in the air and come down. */
import { ARM, arm, bounce, type Motion, type Motions, sway, through, towards } from './language';

/** If the body turned upside down around the waist, the head would be in the cake. */
const HEAD_ROOM = 96;
const wide = (lift: number) => arm(lift, 14, 'open');

/** The dancer wobbles before she finds her balance on the cake. */
const wobbling = (side: 1 | -1): Motion => ({
  seconds: 1,
  mood: ['surprised', 'surprised', 'surprised', 'glad'],
  roll: (phase) => side * 13 * Math.cos(4 * Math.PI * phase) * (1 - phase),
  shift: (phase) => side * 10 * (1 - phase),
  leftArm: arm(sway(100, 46, 3), 16, 'open'),
  rightArm: arm(sway(100, -46, 3), 16, 'open'),
  leftLeg: side < 0 ? { swing: sway(-14, 12, 2), knee: 20 } : {},
  rightLeg: side > 0 ? { swing: sway(14, 12, 2), knee: 20 } : {},
});
/** The dancer is pushed over, turns a somersault, and sits there with stars in front of her eyes. */
const tumbling = (side: 1 | -1): Motion => ({
  seconds: 1.3,
  mood: ['surprised', 'surprised', 'hurt', 'hurt', 'hurt'],
  rise: towards(0, 60, 74, 30, -26, -22, -26),
  shift: towards(0, side * 24, side * 44, side * 52, side * 54, side * 54, side * 54),
  roll: towards(0, side * 90, side * 230, side * 340, side * 360, side * 364, side * 360),
  tilt: towards(0, 0, 0, 10, -12, 9, -5),
  tuck: towards(0, 0, 0, 0.1, 0.2, 0.2, 0.2),
  arms: arm(towards(60, 120, 120, 90, 40, 26, 22), 20, 'open'),
  leftLeg: { swing: towards(0, 30, 50, 60, 62, 62, 62), knee: towards(0, 60, 60, 50, 40, 46, 44) },
  rightLeg: { swing: towards(0, 20, 40, 60, 74, 72, 72), knee: towards(0, 70, 60, 40, 34, 30, 32) },
});

export const onCakes = {
  /** Takes off with both feet. */
  jump1: {
    seconds: 0.24,
    mood: 'glad',
    stretch: towards(-0.12, 0.1, 0.06),
    arms: arm(towards(20, 120, 138), 10, 'open'),
    leftLeg: { knee: towards(30, 0, 30) },
    rightLeg: { knee: towards(30, 0, 44) },
  },
  /** Upright in the air. */
  jump5: {
    seconds: 0.5,
    mood: 'laughing',
    stretch: 0.04,
    tilt: sway(0, 3),
    arms: arm(sway(138, 9, 2), 10, 'open'),
    leftLeg: { swing: sway(-10, 8), knee: 34 },
    rightLeg: { swing: sway(12, 8), knee: 48 },
  },
  /** Lands on the feet. */
  jump3: {
    seconds: 0.36,
    mood: 'laughing',
    stretch: towards(0.04, -0.16, 0.05, -0.02, 0),
    arms: arm(towards(130, 74, 60, 40, 24), 12, 'open'),
  },
  /** Turns over onto the hands, in the air. */
  jump6: {
    seconds: 0.26,
    mood: 'glad',
    roll: towards(0, 80, 180),
    rise: towards(0, HEAD_ROOM / 2, HEAD_ROOM),
    arms: wide(150),
    leftLeg: { knee: towards(30, 70, 8) },
    rightLeg: { knee: towards(44, 80, 20) },
  },
  /** Upside down in the air. */
  jump9: {
    seconds: 0.6,
    mood: 'dazzled',
    roll: sway(180, 5),
    rise: HEAD_ROOM,
    arms: wide(156),
    leftLeg: { swing: sway(-26, 16), knee: 10 },
    rightLeg: { swing: sway(26, 16), knee: 10 },
  },
  /** Lands on the hands, and turns over onto the feet. */
  jump7: {
    seconds: 0.6,
    mood: 'laughing',
    roll: towards(180, 180, 270, 360, 360),
    rise: towards(HEAD_ROOM, HEAD_ROOM - 12, 52, 0, 0),
    stretch: towards(0, -0.1, 0.02, -0.1, 0),
    arms: arm(towards(156, 150, 140, 80, 30), 12, 'open'),
    leftLeg: { knee: towards(10, 30, 60, 20, 0) },
    rightLeg: { knee: towards(10, 30, 60, 20, 0) },
  },
  /** Takes off with a whole turn. */
  jump8: {
    seconds: 0.34,
    mood: 'dazzled',
    roll: towards(0, 120, 270, 360),
    rise: towards(0, 40, 40, 0),
    arms: ARM.atHeart,
    leftLeg: { swing: 20, knee: 90 },
    rightLeg: { swing: 24, knee: 96 },
  },
  /** Takes off from the shoulders of the other dancer, and the moves that follow in the air. */
  jump12: {
    seconds: 0.3,
    mood: 'glad',
    stretch: towards(-0.1, 0.1, 0.04),
    arms: arm(towards(40, 100, 90), 10, 'open'),
    leftLeg: { swing: towards(0, -40, -62) },
    rightLeg: { swing: towards(0, 40, 62) },
  },
  jump13: {
    seconds: 0.6,
    mood: 'laughing',
    arms: arm(sway(90, 8, 2), 10, 'open'),
    leftLeg: { swing: sway(-62, 6, 2) },
    rightLeg: { swing: sway(62, 6, 2) },
  },
  foot1: wobbling(-1),
  foot2: wobbling(1),
  fly1: tumbling(1),
  fly2: tumbling(-1),
  win: {
    seconds: 1.2,
    mood: 'dazzled',
    rise: bounce(26, 2),
    stretch: sway(0, 0.04, 2),
    tilt: sway(0, 6),
    arms: arm(sway(126, 18, 2), 14, 'open'),
    rightLeg: { swing: sway(10, 10), knee: through(0, 50, 0, 20) },
  },
  /** The dancer sits, sighs, and hopes for another try. */
  lose: {
    seconds: 2.6,
    mood: ['sad', 'sad', 'puzzled', 'sad'],
    rise: -26,
    tuck: 0.2,
    nod: 4,
    tilt: sway(6, 4),
    stretch: sway(-0.02, 0.015),
    leftArm: ARM.atCheek,
    rightArm: arm(22, -12),
    leftLeg: { swing: 62, knee: sway(54, 8) },
    rightLeg: { swing: 70, knee: 62 },
  },
} satisfies Motions;
