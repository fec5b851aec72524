/** The faces that people make. */
import type { Brows, Eye, Flush, Mouth } from './face';
import type { Sign } from './signs';

/**
 * `picturesAt` in the baking of motions turns these fields into the pictures of the slots. A
 * motion may put its own sign or a busy mouth over them, so an expression is what shows when the
 * motion says nothing else.
 */
export interface Expression {
  /**
   * Used for both eyes unless `rightEye` is given. An eye that counts as open is replaced by the
   * lids during a blink.
   */
  readonly eyes: Eye;
  /** For a wink. */
  readonly rightEye?: Eye;
  readonly brows: Brows;
  /**
   * Gives way to the shapes of `mouthWork` for as long as the motion has a working mouth.
   */
  readonly mouth: Mouth;
  readonly flush?: Flush;
  /**
   * The motion's own sign comes first; this one is the fallback.
   */
  readonly sign?: Sign;
}

/**
 * Motions name their moods by these keys, and one without a mood gets `calm`, so that key has to
 * stay.
 */
export const moods = {
  calm: { eyes: 'open', brows: 'calm', mouth: 'smile' },
  glad: { eyes: 'open', brows: 'raised', mouth: 'grin' },
  content: { eyes: 'smiling', brows: 'calm', mouth: 'smile' },
  laughing: { eyes: 'smiling', brows: 'raised', mouth: 'grin' },
  winking: { eyes: 'open', rightEye: 'smiling', brows: 'raised', mouth: 'grin', sign: 'sparkles' },
  loving: { eyes: 'smiling', brows: 'raised', mouth: 'munch', flush: 'blush', sign: 'hearts' },
  dazzled: { eyes: 'starry', brows: 'raised', mouth: 'grin', flush: 'blush', sign: 'sparkles' },
  shy: { eyes: 'open', brows: 'worried', mouth: 'smile', flush: 'blush' },
  puzzled: { eyes: 'open', brows: 'worried', mouth: 'pout', sign: 'thought' },
  surprised: { eyes: 'wide', brows: 'raised', mouth: 'round', sign: 'alarm' },
  sad: { eyes: 'wet', brows: 'worried', mouth: 'pout', flush: 'tear' },
  crying: { eyes: 'squeezed', brows: 'worried', mouth: 'wail', flush: 'tears' },
  hurt: { eyes: 'squeezed', brows: 'worried', mouth: 'wavy', sign: 'sweat' },
  disgusted: { eyes: 'squeezed', brows: 'cross', mouth: 'tongue', sign: 'sweat' },
  angry: { eyes: 'cross', brows: 'cross', mouth: 'pout', sign: 'anger' },
  bold: { eyes: 'cross', brows: 'cross', mouth: 'smirk' },
  smug: { eyes: 'half', brows: 'raised', mouth: 'smirk' },
  singing: { eyes: 'shut', brows: 'raised', mouth: 'round', sign: 'notes' },
  asleep: { eyes: 'shut', brows: 'calm', mouth: 'ajar', sign: 'snore' },
} as const satisfies Record<string, Expression>;
export type Mood = keyof typeof moods;

/** The shapes of a mouth that is busy, and how many seconds each stays. */
export const mouthWork = {
  talks: { shapes: ['ajar', 'grin', 'ajar', 'smile', 'round', 'ajar', 'grin', 'smile'], seconds: 0.11 },
  scolds: { shapes: ['wail', 'pout', 'round', 'wail', 'pout'], seconds: 0.13 },
  chews: { shapes: ['round', 'munch', 'smile', 'munch', 'smile', 'munch'], seconds: 0.16 },
  sings: { shapes: ['round', 'grin', 'round', 'ajar'], seconds: 0.28 },
} as const satisfies Record<string, { shapes: readonly Mouth[]; seconds: number }>;
