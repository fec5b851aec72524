import type { InstrumentName, PercussionName } from '../instruments';
import type { RoomName } from '../sound/reverb';

interface Seat {
  /** Loudness compared with the tune, in decibels. The mixer measures each player and applies this itself. */
  level: number;
  /** How much echo of the room is audible. */
  echo?: number;
  chorus?: boolean;
  /** The player has not practised: the notes are late and slightly out of tune. */
  falters?: boolean;
}

/**
 * How a player's text is read. In all of them a bar is split evenly among its signs,
 * `-` holds the last note, `.` is silence and `|` ends a bar.
 *  notes: C5 F#4          the tune, one bar for each bar of chords
 *  chord: 1 2 3 4 13 *    notes of the current chord from low to high, or all
 *  bass:  r 3 5 8 a       root, third, fifth, octave, a step towards the next root
 *  beat:  x X o           a normal, strong or soft stroke
 * Texts other than `notes` repeat until the section is full.
 */
export type Player = Seat &
  (
    | { reads: 'notes'; plays: InstrumentName }
    | { reads: 'bass'; plays: InstrumentName }
    | { reads: 'chord'; plays: InstrumentName; around: string; voices?: number }
    | { reads: 'beat'; plays: PercussionName }
  );

/** `chords` gives the harmony; every other entry is the text of the player with that name. */
export type Section<Name extends string = string> = { chords: string } & { [player in Name]?: string };

export interface Piece<Name extends string = string> {
  tempo: number;
  beatsInBar: number;
  /** How late the second half of a beat comes: 0 is straight, 0.16 is a swinging rhythm. */
  swing?: number;
  /** Seconds before the first note. A loop that starts with a beat needs a moment; otherwise its seam is audible. */
  lead?: number;
  room: RoomName;
  players: Record<Name, Player>;
  sections: Section<NoInfer<Name>>[];
}

/** Declares a piece. It exists only so that a section cannot name a player that the piece lacks. */
export const piece = <Name extends string>(music: Piece<Name>): Piece => music;
