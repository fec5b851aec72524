import { piece } from '../music/piece';

const theme = `D5 - D5 E5 F#5 G5 A5 - | E5 - - D5 C#5 - E5 . | F#5 - F#5 E5 D5 C#5 B4 - | D5 - - E5 D5 - B4 .`;
const firstEnd = `A4 - A4 B4 D5 E5 F#5 - | G5 - - F#5 E5 - D5 . | E5 - E5 F#5 G5 F#5 E5 - | C#5 - - D5 E5 . . .`;
const secondEnd = `A5 - A5 G5 F#5 E5 D5 - | B5 - - A5 G5 - E5 . | G5 F#5 E5 D5 C#5 - E5 - | D5 - - - . . . .`;
const finale = `A5 - A5 B5 D6 - A5 - | B5 - - A5 G5 - E5 . | G5 F#5 E5 D5 C#5 - E5 - | D5 - - . . . . .`;

/** Lively: the curtain opens, everybody claps along. */
export const contest = piece({
  tempo: 128,
  beatsInBar: 4,
  room: 'salon',
  players: {
    tune: { reads: 'notes', plays: 'strings', level: 0, echo: 0.25 },
    bells: { reads: 'notes', plays: 'celesta', level: -4, echo: 0.3 },
    song: { reads: 'notes', plays: 'ocarina', level: -1, echo: 0.3 },
    piano: { reads: 'chord', plays: 'piano', around: 'A4', voices: 3, level: -7 },
    pluck: { reads: 'chord', plays: 'pizzicato', around: 'F#4', voices: 4, level: -9 },
    bass: { reads: 'bass', plays: 'bass', level: -4, echo: 0.05 },
    drum: { reads: 'beat', plays: 'drum', level: -8, echo: 0.05 },
    clap: { reads: 'beat', plays: 'clap', level: -14, echo: 0.3 },
    shaker: { reads: 'beat', plays: 'shaker', level: -20 },
    triangle: { reads: 'beat', plays: 'triangle', level: -20, echo: 0.4 },
  },
  sections: [
    {
      chords: 'D | A/C# | Bm7 | G | D/F# | G | A7sus4 | A7',
      tune: `${theme} | ${firstEnd}`,
      bells: '. | . | . | . . . . . D5 G5 B5 | . | . | . | . . . . . A5 B5 C#6',
      piano: '* . * . . * . .',
      bass: 'r . r 5 . r 5 .',
      drum: 'x . x .',
      clap: '. x . x',
      triangle: 'x . . . | . | . | . | . | . | . | .',
    },
    {
      chords: 'D | A/C# | Bm7 | G | D/F# | G | A7sus4 A7 | D',
      tune: `${theme} | ${secondEnd}`,
      bells: `${theme} | ${secondEnd}`,
      piano: '* . * . . * . .',
      pluck: '1 2 3 4 3 2 3 4',
      bass: 'r . r 5 . r 5 .',
      drum: 'x . x . | x . x x',
      clap: '. x . x',
      triangle: 'x . . . | . | . | . | . | . | . | .',
    },
    {
      chords: 'Bm | F#m7 | G | D | Em7 | A7 | F#m7 Bm7 | Em7 A7',
      song: `F#5 - - - E5 - D5 - | C#5 - - D5 C#5 - A4 - | B4 - - C#5 D5 - - - | A4 - - B4 A4 - F#4 - |
             G4 - A4 B4 D5 - E5 - | E5 - - F#5 E5 - C#5 - | C#5 - E5 - F#5 - D5 - | E5 - G5 - A5 - - .`,
      pluck: '1 3 2 4 3 4 2 3',
      piano: '* - - -',
      bass: 'r - - 5 | r - 5 a',
      drum: 'x . . .',
      shaker: 'x o X o x o X o',
    },
    {
      chords: 'G | A | G/B | A7',
      song: 'D5 . D5 C#5 D5 . B4 . | E5 . E5 D5 E5 . C#5 . | G5 . G5 F#5 G5 . D5 . | A5 - - - - - . .',
      bells: '. | . | . | . . A5 B5 C#6 D6 E6 .',
      piano: '* . . . * . . .',
      bass: 'r . . . r . . . | r . . . r . . . | r . . . r . . . | r . r . r . r .',
      drum: 'x . . . | x . . . | x . . . | x x x x',
      clap: '. . x x . x . . | . . x x . x . . | . . x x . x . . | x . x . x x X .',
    },
    {
      chords: 'D | A/C# | Bm7 | G | D/F# | G | A7sus4 A7 | D A7',
      tune: `${theme} | ${finale}`,
      bells: `${theme} | ${finale}`,
      song: 'F#5 - - - - - - . | E5 - - - - - - . | D5 - - - - - - . | B4 - - - - - - . | . | . | . | . . . . A5 B5 C#6 .',
      piano: '* . * . . * . .',
      pluck: '1 2 3 4 3 2 3 4',
      bass: 'r . r 5 . r 5 .',
      drum: 'x . x . | x . x x',
      clap: '. x . x',
      triangle: 'x . . . | . | . | . | . | . | . | .',
      shaker: 'x o X o x o X o',
    },
  ],
});
