import { piece } from '../music/piece';

/** Playful: brushes and pots on tiptoe, with a swinging rhythm. */
export const makeupRoom = piece({
  tempo: 112,
  beatsInBar: 4,
  swing: 0.13,
  room: 'bedroom',
  players: {
    tune: { reads: 'notes', plays: 'clarinet', level: 0, echo: 0.25 },
    mallet: { reads: 'notes', plays: 'marimba', level: -1, echo: 0.25 },
    sparkle: { reads: 'notes', plays: 'musicBox', level: -7, echo: 0.4 },
    pluck: { reads: 'chord', plays: 'pizzicato', around: 'D4', voices: 3, level: -8 },
    keys: { reads: 'chord', plays: 'vibraphone', around: 'G4', voices: 3, level: -13, echo: 0.3 },
    bass: { reads: 'bass', plays: 'bass', level: -6, echo: 0.08 },
    snap: { reads: 'beat', plays: 'snap', level: -15 },
    shaker: { reads: 'beat', plays: 'shaker', level: -21 },
  },
  sections: [
    {
      chords: 'G6 | Em7 | Am7 | D7 | G6 | E7 | Am7 D7 | G6',
      tune: `D5 - E5 D5 B4 . G4 . | A4 B4 . A4 G4 - - . | C5 - D5 C5 A4 . C5 . | F#5 - E5 - D5 . . . |
             D5 - E5 D5 B4 . G4 . | G#4 - A4 B4 D5 . E5 . | E5 D5 C5 B4 A4 - F#4 - | G4 . G4 . . . . .`,
      sparkle: '. | . | . | . . . . . C6 B5 A5 | . | . | . | . . . . D6 E6 D6 .',
      pluck: '. * . *',
      bass: 'r - 5 -',
      snap: '. x . x',
    },
    {
      chords: 'G6 | Em7 | Am7 | D7 | Bm7 | E7 | Am7 D7 | G6 G7',
      mallet: `D5 E5 D5 B4 G4 - B4 . | A4 B4 A4 G4 E4 - G4 . | C5 D5 C5 A4 G4 - A4 . | F#5 E5 D5 C5 A4 - D5 . |
               F#5 - E5 D5 B4 - D5 . | E5 - D5 B4 G#4 - B4 . | C5 D5 E5 - F#5 E5 D5 - | G5 - - . F5 - D5 .`,
      sparkle: '. | . . . . . G5 B5 . | . | . . . . . A5 C6 . | . | . . . . . G#5 B5 . | . | .',
      pluck: '. * . * | . * . . * . * .',
      keys: '* - - .',
      bass: 'r - 5 - | r - 5 a',
      snap: '. x . x',
      shaker: 'x o X o x o X o',
    },
    {
      chords: 'Cmaj7 | Cm6 | Bm7 | E7 | Am7 | A7 | D7sus4 | D7',
      tune: `E5 - - F#5 G5 - E5 - | Eb5 - - F5 G5 - Eb5 - | D5 - - E5 F#5 - D5 - | D5 - - C5 B4 - G#4 - |
             A4 - B4 C5 E5 - - - | G5 - F#5 E5 C#5 - - - | D5 - E5 - G5 - A5 - | A5 - G5 F#5 E5 - D5 .`,
      keys: '* - - - | * - * -',
      pluck: '1 3 2 3 1 3 2 3',
      bass: 'r - - 5 | r - - a',
    },
    {
      chords: 'G6 | Em7 | Am7 | D7 | G6 | E7 | Am7 D7 | G6',
      tune: `D5 - E5 D5 B4 . G4 . | A4 B4 . A4 G4 - - . | C5 - D5 C5 A4 . C5 . | F#5 - E5 - D5 . . . |
             G5 - A5 G5 D5 . B4 . | D5 E5 . F#5 G#5 - B5 . | A5 G5 E5 - F#5 E5 D5 - | G5 . D5 . G4 . . .`,
      mallet: `. . . . . . . B4 | . . . . . D5 B4 . | . . . . . . . A4 | . . . . . A4 C5 . |
               . . . . . . . B4 | . . . . . B4 D5 . | . | B4 . B4 . B4 . . .`,
      sparkle: '. | . | . | . . . . . C6 B5 A5 | . | . | . | . . . . . . D6 G6',
      pluck: '. * . * | . * . . * . * .',
      keys: '* - - .',
      bass: 'r - 5 - | r - 5 a | r - 5 - | r - 5 a | r - 5 - | r - 5 a | r - r - | r - r .',
      snap: '. x . x',
      shaker: 'x o X o x o X o',
    },
  ],
});
