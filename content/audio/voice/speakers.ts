/** A character who speaks. */

export interface Speaker {
  /** The lowest note of the voice: a D, E, G or A. */
  lowest: string;
  /** Size of the mouth: 1 is a child, larger is older. */
  size: number;
  /** The larger this is, the slower the speaker talks. */
  slowness: number;
}

export const SPEAKERS = {
  doll: { lowest: 'D4', size: 1, slowness: 1 },
  girl: { lowest: 'E4', size: 0.92, slowness: 0.94 },
  boy: { lowest: 'A3', size: 1.06, slowness: 0.98 },
  fairy: { lowest: 'A3', size: 1.05, slowness: 1.08 },
  lady: { lowest: 'G3', size: 1.14, slowness: 1.06 },
  gentleman: { lowest: 'D3', size: 1.25, slowness: 1.1 },
} satisfies Record<string, Speaker>;

export type SpeakerName = keyof typeof SPEAKERS;
