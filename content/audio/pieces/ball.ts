import { piece } from '../music/piece';

const invitation = `F#5 - - - A5 - | E5 - - - A4 - | D5 - - - F#5 - | C#5 - - - - . |
                    B4 - - - D5 - | A4 - D5 - F#5 - | G5 - F#5 - E5 - | E5 - - - - .`;
const turning = `F#5 - - - A5 - | E5 - - - C#5 - | D5 - - - F#5 - | A5 - - - - . |
                 B5 - - - G5 - | F#5 - A5 - D5 - | G5 - E5 - C#5 - | D5 - - - - .`;
const flight = `D5 - E5 - F#5 - | A5 - - - G5 - | F#5 - E5 - D5 - | B4 - - - - . |
                E5 - F#5 - G5 - | B5 - - - A5 - | G5 - F#5 - E5 - | A5 - - - - .`;

/** The magic ball: a waltz; one dance lasts two bars. */
export const ball = piece({
  tempo: 110,
  beatsInBar: 3,
  room: 'hall',
  players: {
    tune: { reads: 'notes', plays: 'celesta', level: 0, echo: 0.4 },
    song: { reads: 'notes', plays: 'clarinet', level: -1, echo: 0.35 },
    violins: { reads: 'notes', plays: 'strings', level: -1, echo: 0.4 },
    piano: { reads: 'chord', plays: 'piano', around: 'F#4', voices: 3, level: -8, echo: 0.25 },
    pluck: { reads: 'chord', plays: 'pizzicato', around: 'D5', voices: 4, level: -10, echo: 0.3 },
    strings: { reads: 'chord', plays: 'strings', around: 'D4', voices: 3, level: -14, echo: 0.4, chorus: true },
    bass: { reads: 'bass', plays: 'bass', level: -5, echo: 0.15 },
    shaker: { reads: 'beat', plays: 'shaker', level: -20, echo: 0.2 },
  },
  sections: [
    {
      chords: 'D | A/C# | Bm | F#m | G | D/F# | Em7 | A7',
      tune: invitation,
      piano: '. * *',
      bass: 'r . .',
    },
    {
      chords: 'D | A/C# | Bm | D | G | D/F# | A7 | D',
      tune: turning,
      song: `. | . . . . E4 A4 | F#4 - - - - . | . . . . F#4 A4 | B4 - - - - . | . | . . . . E4 G4 | F#4 - - - - .`,
      piano: '. * *',
      strings: '*',
      bass: 'r . . | r . 5',
    },
    {
      chords: 'Bm | A7 | G | D | Em7 | Em7 | A7sus4 | A7',
      violins: flight,
      pluck: '1 2 3 4 3 2',
      bass: 'r . 5 | r . 3',
      shaker: 'x o o',
    },
    {
      chords: 'G | A | F#m | Bm | Em7 | A7 | D | A7',
      song: `B4 - - - D5 - | C#5 - - - E5 - | A4 - C#5 - F#5 - | D5 - - - - . |
             G4 - B4 - E5 - | C#5 - - - G4 - | F#4 - - - - . | E4 - G4 - A4 -`,
      tune: `. . . . G5 B5 | . . . . A5 C#6 | . | . . F#5 - B5 D6 | . . . . G5 B5 | . . . . E5 G5 | . . F#5 A5 D6 - | . . . . C#5 E5`,
      piano: '. * *',
      bass: 'r . .',
      shaker: 'x o o',
    },
    {
      chords: 'D | A/C# | Bm | D | G | D/F# | Em7 | A7',
      violins: `F#5 - - - A5 - | E5 - - - C#5 - | D5 - - - F#5 - | A5 - - - - . |
                B5 - - - G5 - | F#5 - A5 - D5 - | G5 - F#5 - E5 - | E5 - - - C#5 -`,
      tune: `. . . . D6 A5 | . . . . C#6 A5 | . . . . B5 F#5 | . . D6 A5 F#5 . | . . . . D6 B5 | . . . . A5 F#5 | . . . . E6 B5 | . . A5 C#6 E6 .`,
      piano: '. * *',
      pluck: '1 . 3 . 2 .',
      bass: 'r . . | r . 5',
      shaker: 'x o o',
    },
  ],
});
