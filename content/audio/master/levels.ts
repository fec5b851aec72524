/** Loudness of everything in LUFS: music over its whole length, the rest at its loudest moment. */
export const LEVELS = {
  music: -21,
  voice: -17,
  /** Coins, rewards, contests: moments to notice. */
  event: -17.5,
  /** Right and wrong answers, magic. */
  answer: -18.5,
  /** What hands do: brushes, cloth, water. */
  handling: -20,
  /** Buttons are the quietest, because they are heard hundreds of times. */
  touch: -22,
} as const;
export type Level = keyof typeof LEVELS;
