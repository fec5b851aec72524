/*
 * Builds a looping piece in D from five sections, the first of four bars and the others of eight.
 * Melodies are strings of bars, and a section hands players their parts under the names they have
 * in the list of players. The opening has only rhythm and plucked chords; two rounds of the tune
 * follow, then the strings take over, and the bells lead the last section. It closes on A7, which
 * pulls back to the D at the start.
 */
import { piece } from '../music/piece';

/**
 * Four bars of eight marks, without a bar line at either end, because the sections join two such
 * halves with one of their own. Another at the end here would put two in a row.
 */
const strut = `. . A4 B4 D5 - E5 - | F#5 - E5 D5 - . B4 . | . . A4 B4 D5 - F#5 - | E5 - - - - . . .`;
/**
 * Settles on B4, the root of the Bm in the eighth bar, so the first round stays open.
 */
const answer = `. . A4 B4 D5 - E5 - | F#5 - A5 F#5 - . E5 . | . . D5 E5 F#5 - E5 D5 | B4 - - - - . . .`;
/**
 * Begins with the same two bars as the answer, then turns home: its D5 needs the D chord that
 * replaces Bm in the second round.
 */
const ending = `. . A4 B4 D5 - E5 - | F#5 - A5 F#5 - . E5 . | . . F#5 G5 E5 - C#5 E5 | D5 - - - - . . .`;
/**
 * A whole section of eight bars. The last one, C#5 E5 A5, spells the A7 beneath it.
 */
const flight = `A5 - - - F#5 - E5 - | F#5 - - - - - D5 - | B4 - D5 - E5 - F#5 - | E5 - - - - - . . |
                A5 - - - B5 - A5 - | F#5 - - - - - D5 - | E5 - F#5 - G5 - E5 - | C#5 - - - E5 - A5 -`;

/** Drums and light feet: models on a runway take a step with each beat. */
export const runway = piece({
  tempo: 400 / 3,
  beatsInBar: 4,
  room: 'salon',
  players: {
    tune: { reads: 'notes', plays: 'clarinet', level: 0, echo: 0.25 },
    strings: { reads: 'notes', plays: 'strings', level: -1, echo: 0.3 },
    bells: { reads: 'notes', plays: 'celesta', level: -5, echo: 0.35 },
    piano: { reads: 'chord', plays: 'piano', around: 'A4', voices: 3, level: -7 },
    pluck: { reads: 'chord', plays: 'pizzicato', around: 'F#4', voices: 4, level: -8 },
    bass: { reads: 'bass', plays: 'bass', level: -3, echo: 0.05 },
    drum: { reads: 'beat', plays: 'drum', level: -5, echo: 0.05 },
    clap: { reads: 'beat', plays: 'clap', level: -12, echo: 0.3 },
    snap: { reads: 'beat', plays: 'snap', level: -14, echo: 0.25 },
    shaker: { reads: 'beat', plays: 'shaker', level: -18 },
  },
  sections: [
    {
      chords: 'D | Bm7 | G | A7sus4',
      pluck: '1 . 3 2 . 4 3 .',
      bass: 'r . . r . r 5 .',
      drum: 'x . x . x . x x | x . x . x . x x | x . x . x . x x | x . x x x x X X',
      snap: '. x . x',
    },
    {
      chords: 'D | Bm7 | G | A7 | D | Bm7 | Em7 A7 | Bm',
      tune: `${strut} | ${answer}`,
      pluck: '1 . 3 2 . 4 3 .',
      bass: 'r . . r . r 5 .',
      drum: 'x . x . x . x . | x . x . x . x x',
      snap: '. x . x',
      shaker: 'x o X o x o X o',
    },
    {
      chords: 'D | Bm7 | G | A7 | D | Bm7 | Em7 A7 | D',
      tune: `${strut} | ${ending}`,
      bells: '. | . . . . . . D6 B5 | . | . . . . E5 A5 C#6 E6 | . | . . . . . . D6 B5 | . | . . D5 F#5 A5 D6 . .',
      piano: '* . . * . . * .',
      pluck: '1 . 3 2 . 4 3 .',
      bass: 'r . . r . r 5 .',
      drum: 'x . x . x . x . | x . x . x . x x',
      clap: '. x . x',
      shaker: 'x o X o x o X o',
    },
    {
      chords: 'D | Bm | G | A | D/F# | Bm | Em7 | A7',
      strings: flight,
      piano: '* . . * . . * .',
      pluck: '1 3 2 4 3 4 2 3',
      bass: 'r . r r . r 5 a',
      drum: 'x . . . x . . . | x . . . x . x x',
      clap: '. x . x',
    },
    {
      chords: 'G | A | Bm | D | G | A | A7sus4 | A7',
      bells:
        'B5 - D6 - B5 - G5 - | C#6 - E6 - C#6 - A5 - | D6 - F#6 - D6 - B5 - | A5 - F#5 - D5 - . . | B5 - D6 - B5 - G5 - | C#6 - E6 - C#6 - A5 - | D6 - - - E6 - - - | C#6 - - - . . . .',
      pluck: '1 . 3 2 . 4 3 .',
      bass: 'r . . r . . r . | r . . r . . r . | r . . r . . r . | r . . r . . r . | r . r . r . r . | r . r . r . r . | r r r r r r r r | r . . . . . . .',
      drum: 'x . . x . . x . | x . . x . . x . | x . . x . . x . | x . . x . . x . | x . x . x . x . | x . x . x . x . | x x x x x x x x | X . . . x x X X',
      snap: '. x . x',
    },
  ],
});
