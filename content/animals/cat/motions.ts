/** What the lucky cat does. Breathing, blinking and the swing of tail, ears and bell are added automatically. */
import type { CatMotion } from '../../../src/hub/cat/LuckyCat';
import { bounce, sway, through, type Value } from '../../people/motions/language';
import type { Sign } from '../../people/signs';
import type { CatEye, CatMouth } from './face';

export interface Mood {
  readonly eyes: CatEye;
  /** For a wink. */
  readonly rightEye?: CatEye;
  readonly mouth: CatMouth;
  readonly sign?: Sign;
}
export const MOODS = {
  calm: { eyes: 'open', mouth: 'smile' },
  glad: { eyes: 'open', mouth: 'grin' },
  laughing: { eyes: 'smiling', mouth: 'grin' },
  winking: { eyes: 'open', rightEye: 'smiling', mouth: 'blep' },
  surprised: { eyes: 'wide', mouth: 'round', sign: 'alarm' },
  dazzled: { eyes: 'starry', mouth: 'grin', sign: 'sparkles' },
  purring: { eyes: 'smiling', mouth: 'smile', sign: 'hearts' },
  shaken: { eyes: 'squeezed', mouth: 'grin' },
  dizzy: { eyes: 'dizzy', mouth: 'wavy' },
  sleepy: { eyes: 'half', mouth: 'smile' },
  yawning: { eyes: 'squeezed', mouth: 'yawn' },
  asleep: { eyes: 'shut', mouth: 'smile', sign: 'snore' },
} as const satisfies Record<string, Mood>;

export interface Motion {
  readonly seconds: number;
  /** One mood, or several that share the time. */
  readonly mood?: keyof typeof MOODS | readonly (keyof typeof MOODS)[];
  /** Pixels that the cat moves up from its cushion, and to the right. */
  readonly rise?: Value;
  readonly shift?: Value;
  /** The fraction of its height by which the cat grows, getting thinner; a negative number squashes it. */
  readonly stretch?: Value;
  /** Degrees clockwise: of the whole cat, and of its head. */
  readonly roll?: Value;
  readonly tilt?: Value;
  /** Pixels that its face turns to the right, and down. */
  readonly look?: Value;
  readonly nod?: Value;
  /** Degrees that the beckoning paw bends forward at the wrist, and that its arm sinks. */
  readonly beckon?: Value;
  readonly sink?: Value;
  /** Degrees by which the arm with the coin is raised. */
  readonly show?: Value;
  /** Degrees that the ears fold down, and that the feet kick outwards. */
  readonly fold?: Value;
  readonly kick?: Value;
}

/** A jump of this height between two phases. */
const leap =
  (height: number, from: number, to: number) =>
  (phase: number): number =>
    phase > from && phase < to ? height * Math.sin(((phase - from) / (to - from)) * Math.PI) : 0;

/** A beat of the paw: down and up twice, then a rest. */
const beckoning = through(0, 34, 0, 34, 0, 0, 0, 0);

export const MOTIONS = {
  /** The cat beckons, as lucky cats do. */
  idle: { seconds: 3.2, tilt: sway(0, 2.2), beckon: beckoning, roll: sway(0, 0.8, 1, 0.2) },
  /** It greets the player. */
  wave: {
    seconds: 1.8,
    mood: 'laughing',
    rise: bounce(7, 3),
    tilt: sway(-3, 6, 3),
    roll: sway(0, 2.5, 3),
    beckon: sway(8, 30, 3),
    sink: sway(0, 8, 3, 0.2),
    kick: sway(4, 8, 3),
  },
  /** It looks at its coin, and is pleased with it. */
  admire: {
    seconds: 2.6,
    mood: ['calm', 'dazzled', 'dazzled', 'winking'],
    look: through(0, -10, -10, 0),
    nod: through(0, 8, 8, 0),
    tilt: through(0, -7, -7, 4),
    show: through(0, 14, 10, 4),
  },
  /** It nods off, and wakes with a start. */
  doze: {
    seconds: 5,
    mood: ['sleepy', 'yawning', 'yawning', 'sleepy', 'asleep', 'asleep', 'asleep', 'asleep', 'surprised', 'calm'],
    stretch: through(0, 0.03, 0.04, 0, -0.03, -0.04, -0.03, -0.04, 0.05, 0),
    tilt: through(0, -4, -4, 4, 9, 11, 10, 11, 0, 0),
    nod: through(0, -4, -4, 4, 9, 10, 9, 10, -4, 0),
    sink: through(0, 8, 8, 14, 36, 40, 38, 40, 4, 0),
    beckon: through(0, 0, 0, 16, 30, 34, 30, 34, 0, 0),
    fold: through(0, 8, 8, 8, 14, 14, 14, 14, -8, 0),
  },
  /** It falls from above onto its cushion. */
  drop: {
    seconds: 1.5,
    mood: ['surprised', 'surprised', 'shaken', 'laughing', 'laughing'],
    rise: (phase) => (phase < 0.3 ? 900 * (1 - (phase / 0.3) ** 2) : leap(46, 0.4, 0.64)(phase)),
    stretch: (phase) =>
      phase < 0.27 ? 0.14 : phase < 0.3 ? 0 : -0.3 * Math.exp(-(phase - 0.3) * 9) * Math.cos((phase - 0.3) * 26),
    sink: through(0, 0, 26, 0, 0, 0, 0, 0),
    fold: through(-14, -14, 20, 0, 0, 0, 0, -14),
    kick: through(24, 24, 10, 0, 0, 0, 0, 24),
  },
  /** The player shakes it, and its coins fly out. */
  shaken: {
    seconds: 0.4,
    mood: 'shaken',
    stretch: through(0, -0.12, 0.07, -0.03, 0.01),
    tilt: through(0, -9, 8, -4),
    roll: through(0, 4, -4, 2),
    fold: through(0, 20, 4, 8),
    kick: through(0, 26, 8, 10),
    sink: through(0, 18, 4, 8),
  },
  /** The player has shaken it too much. */
  dizzy: {
    seconds: 1.8,
    mood: 'dizzy',
    roll: sway(0, 5, 2),
    tilt: sway(0, 9, 2, 0.15),
    sink: 26,
    beckon: sway(20, 10, 2),
    fold: 16,
  },
  /** The player strokes it. */
  purr: {
    seconds: 2.4,
    mood: 'purring',
    shift: sway(0, 1.2, 30),
    stretch: sway(-0.02, 0.015, 2),
    tilt: sway(6, 5),
    nod: 3,
    fold: 10,
    sink: 10,
    beckon: sway(20, 14, 2),
  },
  /** There are coins, or the player has bought something. */
  joy: {
    seconds: 1.2,
    mood: ['dazzled', 'dazzled', 'laughing'],
    rise: bounce(34, 2),
    stretch: sway(0, 0.05, 4, 0.25),
    beckon: sway(0, 30, 3),
    sink: 6,
    show: sway(14, 10, 2),
    kick: sway(12, 12, 2),
  },
  /** Its jar is empty. */
  shrug: {
    seconds: 1.6,
    mood: ['surprised', 'calm', 'winking', 'winking'],
    stretch: through(0, 0.05, -0.02, -0.02),
    tilt: through(0, 0, 9, 8),
    beckon: through(0, -10, 40, 10),
    fold: through(0, -10, 8, 4),
  },
  /** It has reached a new level. */
  levelup: {
    seconds: 2.4,
    mood: ['surprised', 'dazzled', 'dazzled', 'dazzled', 'laughing', 'laughing'],
    rise: (phase) => leap(96, 0.14, 0.5)(phase) + leap(14, 0.6, 0.76)(phase) + leap(14, 0.8, 0.96)(phase),
    stretch: through(0, -0.16, 0.1, 0.06, 0.02, -0.14, 0.03, 0, 0, 0),
    roll: through(0, 0, -6, 0, 6, 0, 0, 0),
    tilt: through(0, 0, 0, 0, 0, 6, -6, 6),
    sink: through(0, 26, 8, 8, 8, 0, 0, 0),
    beckon: sway(0, 20, 5),
    show: through(0, 0, 30, 30, 20, 10, 10, 0),
    kick: through(0, 0, 26, 26, 20, 4, 0, 0),
  },
} as const satisfies Record<CatMotion, Motion>;
