/*
 * Builds a looping piece in D from four sections of eight bars. The celesta has the tune in the
 * first, second and last, and the clarinet sings a contrasting one in the third. The last section
 * ends on A7 rather than D, so that the loop leads back into its own beginning.
 */
import { piece } from '../music/piece';

/**
 * Notes start on marks 1, 4 and 7 of most bars, a grouping of 3 + 3 + 2 that the bass shares. The
 * final A5 C#6 E6 spells A7 and leaves the tune open.
 */
const glide = `F#5 - - A5 - - D6 - | C#6 - - A5 - - E5 - | B5 - - A5 - - F#5 - | E5 - - F#5 - - . . |
               G5 - - B5 - - D6 - | F#5 - - A5 - - D6 - | E5 - G5 - B5 - A5 - | A5 - - - C#6 - E6 -`;
/**
 * Differs from glide only in its last two bars. Its chords squeeze Em7 and A7 into bar seven to
 * reach D in bar eight, so the two lines can't be swapped without changing the chords too.
 */
const home = `F#5 - - A5 - - D6 - | C#6 - - A5 - - E5 - | B5 - - A5 - - F#5 - | E5 - - F#5 - - . . |
              G5 - - B5 - - D6 - | F#5 - - A5 - - D6 - | E5 - G5 - B5 - C#6 - | D6 - - - A5 - . .`;
/**
 * Mostly steps through the notes of each chord, as D6 B5 G5 B5 over G. The notes fall on the odd
 * marks, and the piano answers on the even ones.
 */
const leaps = `D6 - B5 - G5 - B5 - | C#6 - A5 - E5 - A5 - | A5 - F#5 - D5 - F#5 - | B5 - - - F#5 - . . |
               D6 - B5 - G5 - B5 - | C#6 - A5 - E5 - A5 - | D6 - E6 - F#6 - E6 - | D6 - - - A5 - . .`;

/** Quick and sparkling: blades over the ice, bells on a sleigh. */
export const skating = piece({
  tempo: 144,
  beatsInBar: 4,
  lead: 0.04,
  room: 'salon',
  players: {
    tune: { reads: 'notes', plays: 'celesta', level: 0, echo: 0.3 },
    song: { reads: 'notes', plays: 'clarinet', level: -1, echo: 0.25 },
    high: { reads: 'notes', plays: 'glockenspiel', level: -9, echo: 0.35 },
    pluck: { reads: 'chord', plays: 'pizzicato', around: 'A4', voices: 4, level: -7 },
    strings: { reads: 'chord', plays: 'strings', around: 'F#4', voices: 3, level: -13, echo: 0.3, chorus: true },
    piano: { reads: 'chord', plays: 'piano', around: 'F#4', voices: 3, level: -9 },
    bass: { reads: 'bass', plays: 'bass', level: -5, echo: 0.05 },
    drum: { reads: 'beat', plays: 'drum', level: -10, echo: 0.05 },
    snap: { reads: 'beat', plays: 'snap', level: -16, echo: 0.2 },
    shaker: { reads: 'beat', plays: 'shaker', level: -18 },
  },
  sections: [
    {
      chords: 'D | A/C# | Bm | F#m | G | D/F# | Em7 | A7',
      tune: glide,
      pluck: '1 3 2 4 3 4 2 3',
      bass: 'r . . r . . 5 .',
      shaker: 'X o x o X o x o',
    },
    {
      chords: 'D | A/C# | Bm | F#m | G | D/F# | Em7 A7 | D',
      tune: home,
      high: home,
      pluck: '1 3 2 4 3 4 2 3',
      strings: '*',
      bass: 'r . . r . . 5 .',
      drum: 'x . . x . . x .',
      snap: '. x . x',
      shaker: 'X o x o X o x o',
    },
    {
      chords: 'G | A | D/F# | Bm | G | A | Em7 A7 | D',
      song: leaps,
      piano: '. * . * . * . *',
      pluck: '1 . 2 . 3 . 4 .',
      bass: 'r . 5 . r . 5 .',
      drum: 'x . x . | x . x x',
      shaker: 'X o x o X o x o',
    },
    {
      chords: 'D | A/C# | Bm | F#m | G | D/F# | Em7 | A7',
      tune: glide,
      strings: '*',
      pluck: '1 3 2 4 3 4 2 3',
      bass: 'r . . r . . 5 .',
      drum: 'x . . x . . x .',
      snap: '. x . x',
    },
  ],
});
