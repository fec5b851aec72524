import { piece } from '../music/piece';

const waltz = `F#5 - A5 - D6 - A5 F#5 | E5 - - C#5 E5 - - . | D5 - G5 - B5 - G5 D5 | C#5 - - E5 G5 - - .`;
const answer = `F#5 - B5 - D6 - C#6 B5 | G5 - - B5 E5 - - . | D5 E5 G5 B5 A5 - C#6 - | D6 - - - A5 - . .`;
const song = `D5 - - - F#5 - B5 - | B5 - - A5 G5 - - . | F#5 - - - A5 - D6 - | C#6 - - B5 A5 - - . |
              G5 - - - B5 - E6 - | D6 - - C#6 B5 - - . | B5 - A5 - G5 - E5 - | A5 - - - - - - .`;

/** Curious and sparkling: a hall full of cards that can be turned over. */
export const cardHall = piece({
  tempo: 106,
  beatsInBar: 4,
  swing: 0.08,
  room: 'hall',
  players: {
    tune: { reads: 'notes', plays: 'celesta', level: 0, echo: 0.3 },
    song: { reads: 'notes', plays: 'strings', level: -2, echo: 0.3 },
    pipe: { reads: 'notes', plays: 'ocarina', level: -2, echo: 0.3 },
    harp: { reads: 'chord', plays: 'harp', around: 'A4', voices: 4, level: -7, echo: 0.3 },
    pluck: { reads: 'chord', plays: 'pizzicato', around: 'F#4', voices: 3, level: -9 },
    pad: { reads: 'chord', plays: 'pad', around: 'D4', voices: 3, level: -14, echo: 0.4, chorus: true },
    bass: { reads: 'bass', plays: 'bass', level: -6, echo: 0.1 },
    shaker: { reads: 'beat', plays: 'shaker', level: -21 },
    triangle: { reads: 'beat', plays: 'triangle', level: -20, echo: 0.4 },
  },
  sections: [
    {
      chords: 'D | F#m7 | G | A7 | Bm7 | Em7 | G A7 | D',
      tune: `${waltz} | ${answer}`,
      harp: '1 3 2 4 3 4 2 3',
      pad: '*',
      bass: 'r - - 5 | r - 5 -',
      triangle: 'x . . . | .',
    },
    {
      chords: 'Bm | G | D | A7 | Em7 | Bm7 | G | A7',
      song,
      tune: '. | . . . . . . B5 D6 | . | . . . . . . A5 C#6 | . | . . . . . . F#5 B5 | . | . . . . A5 B5 C#6 E6',
      harp: '1 2 3 4 3 2 3 4',
      pad: '*',
      bass: 'r - - 5 | r - 5 -',
      shaker: 'x o X o x o X o',
    },
    {
      chords: 'G | A7 | F#m7 | Bm7 | Em7 | A7 | D | A7',
      pipe: `B5 . B5 D6 B5 - G5 . | C#6 . C#6 E6 C#6 - A5 . | A5 . A5 C#6 A5 - F#5 . | D6 - C#6 - B5 - . . |
             G5 . G5 B5 G5 - E5 . | E5 - G5 - A5 - C#6 - | D6 - - - A5 - F#5 - | E5 - - - . . . .`,
      pluck: '1 . 2 3 . 2 3 .',
      bass: 'r . r . 5 . r .',
      shaker: 'x o X o x o X o',
      triangle: 'x . . . | .',
    },
    {
      chords: 'D | F#m7 | G | A7 | Bm7 | Em7 | G A7 | D A7',
      tune: `${waltz} | ${answer}`,
      song: 'F#5 - - - - - - . | C#5 - - - E5 - - . | D5 - - - - - - . | E5 - - - - - - . | D5 - - - F#5 - - . | E5 - - - - - - . | D5 - - - E5 - - . | F#5 - - - - - - .',
      harp: '1 3 2 4 3 4 2 3',
      pluck: '1 . 2 3 . 2 3 .',
      pad: '*',
      bass: 'r - - 5 | r - 5 a',
      shaker: 'x o X o x o X o',
      triangle: 'x . . . | .',
    },
  ],
});
