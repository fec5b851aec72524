/** Finds notes of a piece that sound wrong together, from the score alone. */
import { chordOf } from '../music/chord';
import { describe, type Note, perform } from '../music/perform';
import type { Piece } from '../music/piece';
import { nameOf } from '../sound/pitch';

interface PitchedNote extends Note {
  key: number;
}

const pitched = (note: Note): note is PitchedNote => note.key !== undefined;

interface HarmonyReport {
  /** The fraction of all melodies' time that is spent on notes of the written chord. */
  inChord: number;
  /** Melody notes of a beat or more that are a semitone above a note of the chord. */
  sour: string[];
  /** Two notes a semitone or a minor ninth apart that sound together for a beat or more. */
  rubs: string[];
}

export function checkHarmony(piece: Piece): HarmonyReport {
  const notes = perform(piece).filter(pitched);
  const melody = notes.filter((note) => piece.players[note.player]?.reads === 'notes');
  const inside = melody.filter((note) => chordOf(note.chord).tones.includes(note.key % 12));
  return {
    inChord: length(inside) / length(melody),
    sour: melody.filter((note) => note.beats >= 1 && isSour(note)).map(describe),
    rubs: notes.flatMap((note, i) =>
      notes
        .slice(i + 1)
        .filter((other) => overlap(note, other) >= 1 && isRub(note.key, other.key))
        .map((other) => `${describe(note)} against ${other.player} ${nameOf(other.key)}`),
    ),
  };
}

const length = (notes: Note[]): number => notes.reduce((sum, note) => sum + note.beats, 0);

function isSour(note: PitchedNote): boolean {
  const { tones } = chordOf(note.chord);
  return !tones.includes(note.key % 12) && tones.includes((note.key + 11) % 12);
}

const overlap = (one: Note, two: Note): number =>
  Math.min(one.at + one.beats, two.at + two.beats) - Math.max(one.at, two.at);

const isRub = (one: number, two: number): boolean => [1, 13].includes(Math.abs(one - two));
