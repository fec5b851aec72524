import { piece } from '../music/piece';

/** Wound up and cheerful: toys march across their stage, and one of them is always a little late. */
export const toyTheatre = piece({
  tempo: 116,
  beatsInBar: 4,
  swing: 0.1,
  room: 'hall',
  players: {
    tune: { reads: 'notes', plays: 'clarinet', level: 0, echo: 0.25 },
    bells: { reads: 'notes', plays: 'glockenspiel', level: -6, echo: 0.35 },
    song: { reads: 'notes', plays: 'musicBox', level: -1, echo: 0.4 },
    pluck: { reads: 'chord', plays: 'pizzicato', around: 'A4', voices: 3, level: -7, echo: 0.2 },
    pad: { reads: 'chord', plays: 'strings', around: 'F#4', voices: 3, level: -15, echo: 0.4, chorus: true },
    bass: { reads: 'bass', plays: 'pizzicato', level: -4, echo: 0.15 },
    clock: { reads: 'beat', plays: 'woodblock', level: -17, echo: 0.3 },
  },
  sections: [
    {
      chords: 'D | G | D | A7 | D | G | Em A7 | D',
      tune: `D5 . F#5 . A5 - F#5 . | B5 . A5 . G5 - . . | F#5 . E5 . D5 . F#5 . | E5 - C#5 . A4 - . . |
             D5 . F#5 . A5 - F#5 . | B5 . D6 . B5 - . . | G5 . E5 . C#5 . E5 . | D5 - . . D5 . . .`,
      bells: '. | . . . . . . B6 D7 | . | . . . . . . A6 E6 | . | . . . . . . D7 B6 | . | . . . . D6 . D7 .',
      pluck: '. * . *',
      bass: 'r . 5 .',
      clock: 'x . o .',
    },
    {
      chords: 'Bm | F#m | G | D | Em | G | A7 | A7',
      song: `B5 - - D6 F#5 - - . | A5 - - C#6 F#5 - - . | B5 - A5 - G5 - A5 - | F#5 - - - D5 - . . |
             E5 - G5 - B5 - - . | D6 - B5 - G5 - - . | A5 - G5 - E5 - G5 - | C#5 - E5 - G5 - . .`,
      tune: '. | . . . . . . A4 C#5 | . | . . . . . . D5 F#5 | . | . | . | . . . . . . A4 C#5',
      pluck: '1 2 3 2',
      pad: '*',
      bass: 'r . . . | r . 5 .',
    },
    {
      chords: 'D | G | D | A7 | D | G | Em A7 | D',
      tune: `D5 . F#5 . A5 - F#5 . | B5 . A5 . G5 - . . | F#5 . E5 . D5 . F#5 . | E5 - C#5 . A4 - . . |
             D5 . F#5 . A5 - D6 . | B5 . D6 . B5 - . . | G5 . E5 . C#5 . E5 . | D5 - . . D5 . . .`,
      song: `. . . . . . A5 F#5 | . . . . . . D6 B5 | . . . . . . A5 D6 | . . . . . . C#6 E6 |
             . . . . . . A5 F#5 | . . . . . . D6 G6 | . | . . . . A5 . D6 .`,
      pluck: '. * . *',
      pad: '*',
      bass: 'r . 5 .',
      clock: 'x . o . | x . o x',
    },
    {
      chords: 'G | D | G | D | Em | Bm | Em | A7',
      bells: `D6 - B5 - G5 - B5 - | A5 - F#5 - D5 - . . | D6 - B5 - G5 - B5 - | A5 - D6 - F#6 - . . |
              G6 - E6 - B5 - E6 - | F#6 - D6 - B5 - . . | E6 - G6 - B6 - G6 - | E6 - C#6 - A5 - . .`,
      song: '. | . . . . . . D5 F#5 | . | . . . . . . F#5 A5 | . | . . . . . . B4 D5 | . | . . . . . . A4 C#5',
      pluck: '1 3 2 3',
      pad: '*',
      bass: 'r . . .',
      clock: 'o . . .',
    },
  ],
});
