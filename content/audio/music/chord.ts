/** Reads names of chords, such as "Am7" or "F/C". */
import { pitchClass } from '../sound/pitch';

/**
 * Semitones above the root. The order matters: `bassKey` takes the second and third entries as
 * third and fifth.
 */
const SHAPES: Record<string, number[]> = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  '6': [0, 4, 7, 9],
  m6: [0, 3, 7, 9],
  '7': [0, 4, 7, 10],
  m7: [0, 3, 7, 10],
  maj7: [0, 4, 7, 11],
  '9': [0, 4, 7, 10, 2],
  m9: [0, 3, 7, 10, 2],
  maj9: [0, 4, 7, 11, 2],
  add9: [0, 4, 7, 2],
  madd9: [0, 3, 7, 2],
  sus4: [0, 5, 7],
  sus2: [0, 2, 7],
  '7sus4': [0, 5, 7, 10],
  dim: [0, 3, 6],
  dim7: [0, 3, 6, 9],
  m7b5: [0, 3, 6, 10],
  aug: [0, 4, 8],
  '7b9': [0, 4, 7, 10, 1],
};

export interface Chord {
  name: string;
  root: number;
  bass: number;
  /** Pitch classes: root, third, fifth and any added tones. */
  tones: number[];
}

/**
 * "C7/G" splits into root C, shape "7" and bass G; without a slash the root is the bass. Tones
 * wrap at 12: root 9 with "m7" gives 9, 0, 4, 7. Malformed names and unknown shapes both throw.
 */
export function chordOf(name: string): Chord {
  const match = /^([A-G][#b]?)([^/]*)(?:\/([A-G][#b]?))?$/.exec(name);
  const shape = match && SHAPES[match[2]!];
  if (!shape) throw new Error(`'${name}' is an unknown chord; see chord.ts`);
  const root = pitchClass(match[1]!);
  return {
    name,
    root,
    bass: match[3] ? pitchClass(match[3]) : root,
    tones: shape.map((step) => (root + step) % 12),
  };
}
