/** Reads a piece with all its players. */
import { nameOf } from '../sound/pitch';
import { type Chord, chordOf } from './chord';
import { type Harmony, reader } from './keys';
import { barsOf, read, type Sign } from './notation';
import type { Piece, Section } from './piece';

export interface Note {
  player: string;
  /** In beats from the start of the piece. */
  at: number;
  beats: number;
  /** The key that is played; a drum has none. */
  key?: number;
  /** How hard the note is played, from 0 to 1. */
  force: number;
  chord: string;
}

const STROKES: Record<string, number> = { o: 0.45, x: 0.7, X: 1 };

/** Turns the written piece into single notes. */
export function perform(piece: Piece): Note[] {
  let start = 0;
  return piece.sections.flatMap((section, index) => {
    const next = piece.sections[(index + 1) % piece.sections.length]!;
    const notes = performSection(piece, section, chordOf(barsOf(next.chords)[0]![0]!));
    const from = start;
    start += barsIn(section) * piece.beatsInBar;
    return notes.map((note) => ({ ...note, at: note.at + from }));
  });
}

const barsIn = (section: Section): number => barsOf(section.chords).length;

export const beatsOf = (piece: Piece): number =>
  piece.sections.reduce((sum, section) => sum + barsIn(section), 0) * piece.beatsInBar;

function performSection(piece: Piece, section: Section, after: Chord): Note[] {
  const bars = barsIn(section);
  const harmony = read(section.chords, bars).map((sign): Harmony => ({ ...sign, chord: chordOf(sign.text) }));
  return Object.entries(piece.players).flatMap(([name, player]) => {
    const text = section[name];
    if (text === undefined) return [];
    if (player.reads === 'notes' && barsOf(text).length !== bars) {
      throw new Error(`'${name}' has ${barsOf(text).length} bars, its chords have ${bars}: ${text}`);
    }
    const keysAt = reader(player, harmony, after);
    const signs = read(text, bars).flatMap((sign) => (player.reads === 'chord' ? split(sign, harmony) : [sign]));
    return signs.flatMap((sign) => {
      const place = harmonyAt(harmony, sign.at);
      const force = STROKES[sign.text] ?? accent(sign.at, piece.beatsInBar);
      return keysAt(sign.text, place).map((key) => ({
        player: name,
        at: sign.at * piece.beatsInBar,
        beats: sign.length * piece.beatsInBar,
        force,
        chord: harmony[place]!.chord.name,
        key,
      }));
    });
  });
}

/** If the harmony changes while a chord is held, the chord is played again with the new harmony. */
function split(sign: Sign, harmony: Harmony[]): Sign[] {
  const end = sign.at + sign.length;
  const changes = harmony.map(({ at }) => at).filter((at) => at > sign.at + 1e-6 && at < end - 1e-6);
  const starts = [sign.at, ...changes];
  return starts.map((at, i) => ({ ...sign, at, length: (starts[i + 1] ?? end) - at }));
}

const harmonyAt = (harmony: Harmony[], bar: number): number => harmony.findLastIndex((sign) => sign.at <= bar + 1e-6);

/** The first beat is the strongest, and every four bars get louder until the third and then softer again. */
function accent(at: number, beatsInBar: number): number {
  const beat = (at % 1) * beatsInBar;
  const onBeat = Math.abs(beat - Math.round(beat)) < 1e-6;
  const pulse = beat < 1e-6 ? 0.1 : onBeat ? 0.03 : -0.05;
  return 0.72 + pulse + 0.1 * Math.sin((Math.PI * (at % 4)) / 4);
}

export const describe = (note: Note): string =>
  `${note.player} ${note.key === undefined ? 'x' : nameOf(note.key)} at beat ${note.at} over ${note.chord}`;
