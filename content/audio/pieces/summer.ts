/*
 * Builds two looping pieces in D that share one plan: a marimba theme, a clarinet song over other
 * chords, and the theme again with bells doubling it. Each of the three sections has eight bars.
 * The middle one stops on A7, so that the returning theme resolves it on D. The themes are
 * constants because two sections and two players use them, and they must stand above their piece,
 * which reads them while the module loads.
 */
import { piece } from '../music/piece';

/**
 * Bars three and seven start alike, but the chords beneath them differ. Bar three stays on Em7 and
 * ends on B4, while bar seven changes to A7 halfway and therefore ends on C#5, which leads up to
 * the closing D5. A change to the chords of bar seven has to keep that half in mind. The bells
 * play this same string in the last section, so an edit here changes both players.
 */
const breeze = `F#5 - - E5 D5 - A4 - | B4 - - D5 F#5 - - - | G5 - - F#5 E5 - B4 - | C#5 - - E5 A5 - - . |
                F#5 - - E5 D5 - A4 - | B4 - - D5 F#5 - A5 - | G5 - - F#5 E5 - C#5 - | D5 - - - - - . .`;

/** An afternoon by the sea: nothing hurries. */
export const summerShore = piece({
  tempo: 96,
  beatsInBar: 4,
  swing: 0.1,
  room: 'salon',
  players: {
    tune: { reads: 'notes', plays: 'marimba', level: 0, echo: 0.25 },
    song: { reads: 'notes', plays: 'clarinet', level: -2, echo: 0.3 },
    bells: { reads: 'notes', plays: 'musicBox', level: -7, echo: 0.4 },
    pluck: { reads: 'chord', plays: 'pizzicato', around: 'F#4', voices: 4, level: -8 },
    strings: { reads: 'chord', plays: 'strings', around: 'F#4', voices: 3, level: -14, echo: 0.3, chorus: true },
    bass: { reads: 'bass', plays: 'bass', level: -6, echo: 0.05 },
    shaker: { reads: 'beat', plays: 'shaker', level: -19 },
  },
  sections: [
    {
      chords: 'D | Bm7 | Em7 | A7 | D | Bm7 | Em7 A7 | D',
      tune: breeze,
      pluck: '1 . 3 2 . 4 3 .',
      bass: 'r . . 5 r . . .',
      shaker: 'x o X o x o X o',
    },
    {
      chords: 'G | D/F# | Em7 | A7 | G | D/F# | Em7 | A7',
      song: `B4 - - D5 G5 - - - | F#5 - - D5 A4 - - - | G4 - B4 - E5 - D5 - | C#5 - - - A4 - . . |
             B4 - - D5 G5 - - - | A5 - - F#5 D5 - - - | E5 - G5 - B5 - G5 - | A5 - - - E5 - . .`,
      bells: '. | . . . . A5 - D6 - | . | . . . . A5 - E6 - | . | . . . . A5 - D6 - | . | . . . . C#6 - E6 -',
      pluck: '1 . 3 2 . 4 3 .',
      strings: '*',
      bass: 'r . . 5 r . . .',
    },
    {
      chords: 'D | Bm7 | Em7 | A7 | D | Bm7 | Em7 A7 | D',
      tune: breeze,
      bells: breeze,
      pluck: '1 . 3 2 . 4 3 .',
      strings: '*',
      bass: 'r . . 5 r . . .',
      shaker: 'x o X o x o X o',
    },
  ],
});

/**
 * Mostly four even notes to a bar, one on each beat, with the piano filling the gaps between them.
 * Bar seven is split between two chords: G5 E5 belong to Em7 and C#5 E5 to A7, before D5 closes on
 * D.
 */
const stroll = `D5 - F#5 - A5 - F#5 - | B5 - A5 - F#5 - D5 - | E5 - G5 - B5 - G5 - | A5 - - - E5 - . . |
                D5 - F#5 - A5 - F#5 - | B5 - A5 - F#5 - D5 - | G5 - E5 - C#5 - E5 - | D5 - - - - - . .`;

/** A walk along the beach, in the rhythm of her steps. */
export const summerWalk = piece({
  tempo: 122,
  beatsInBar: 4,
  lead: 0.04,
  room: 'salon',
  players: {
    tune: { reads: 'notes', plays: 'marimba', level: 0, echo: 0.2 },
    song: { reads: 'notes', plays: 'clarinet', level: -1, echo: 0.25 },
    bells: { reads: 'notes', plays: 'glockenspiel', level: -9, echo: 0.3 },
    piano: { reads: 'chord', plays: 'piano', around: 'F#4', voices: 3, level: -8 },
    pluck: { reads: 'chord', plays: 'pizzicato', around: 'A4', voices: 4, level: -9 },
    bass: { reads: 'bass', plays: 'bass', level: -5, echo: 0.05 },
    drum: { reads: 'beat', plays: 'drum', level: -10, echo: 0.05 },
    snap: { reads: 'beat', plays: 'snap', level: -15, echo: 0.2 },
    shaker: { reads: 'beat', plays: 'shaker', level: -18 },
  },
  sections: [
    {
      chords: 'D | Bm | Em | A | D | Bm | Em7 A7 | D',
      tune: stroll,
      piano: '. * . * . * . *',
      bass: 'r . 5 . r . 5 .',
      shaker: 'x o X o x o X o',
    },
    {
      chords: 'G | A | F#m | Bm | G | A | Em7 | A7',
      song: `B5 - - G5 - - D5 - | C#6 - - A5 - - E5 - | A5 - - F#5 - - C#5 - | D5 - - F#5 - - . . |
             B5 - - G5 - - D5 - | C#6 - - A5 - - E5 - | G5 - B5 - E6 - D6 - | C#6 - - - A5 - . .`,
      pluck: '1 3 2 4 3 4 2 3',
      bass: 'r . . r . . 5 .',
      drum: 'x . . x . . x .',
      snap: '. x . x',
    },
    {
      chords: 'D | Bm | Em | A | D | Bm | Em7 A7 | D',
      tune: stroll,
      bells: stroll,
      piano: '. * . * . * . *',
      pluck: '1 3 2 4 3 4 2 3',
      bass: 'r . 5 . r . 5 .',
      drum: 'x . x . | x . x x',
      snap: '. x . x',
      shaker: 'x o X o x o X o',
    },
  ],
});
