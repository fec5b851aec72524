import { piece } from '../music/piece';

/** Friendly and unhurried, with a soft sway: leafing through all the dresses. */
export const suits = piece({
  tempo: 116,
  beatsInBar: 4,
  room: 'salon',
  players: {
    tune: { reads: 'notes', plays: 'vibraphone', level: 0, echo: 0.25 },
    song: { reads: 'notes', plays: 'ocarina', level: -1, echo: 0.3 },
    guitar: { reads: 'chord', plays: 'guitar', around: 'E4', voices: 3, level: -7 },
    pad: { reads: 'chord', plays: 'pad', around: 'E4', voices: 3, level: -15, echo: 0.3, chorus: true },
    bass: { reads: 'bass', plays: 'bass', level: -5, echo: 0.06 },
    shaker: { reads: 'beat', plays: 'shaker', level: -20 },
    wood: { reads: 'beat', plays: 'woodblock', level: -20, echo: 0.35 },
  },
  sections: [
    {
      chords: 'Cmaj7 | Cmaj7 | Dm7 | G7 | Em7 | A7 | Dm7 | G7sus4 G7',
      tune: `G5 - - F5 E5 - D5 - | E5 - - - . . C5 D5 | F5 - - E5 D5 - C5 - | D5 - - - . . B4 C5 |
             D5 - - E5 G5 - B5 - | A5 - - G5 E5 - C#5 - | D5 - - E5 F5 - A5 - | G5 - - F5 D5 - . .`,
      guitar: '* - . * . . * - | . . * - . * - .',
      bass: 'r - - 5 5 - - r',
      wood: 'x . . x . . x . | . . x . x . . .',
    },
    {
      chords: 'Cmaj7 | Cmaj7 | Dm7 | G7 | Em7 | A7 | Dm7 G7 | C6',
      tune: `G5 - - F5 E5 - D5 - | E5 - - - . G5 A5 B5 | C6 - - B5 A5 - F5 - | G5 - - - . . D5 E5 |
             G5 - - A5 B5 - D6 - | C#6 - - B5 A5 - G5 - | F5 - E5 - D5 - B4 - | C5 - - - - - . .`,
      song: '. | . | . | . . . B5 A5 G5 - . | . | . | . | . . . E5 G5 A5 - .',
      guitar: '* - . * . . * - | . . * - . * - .',
      pad: '*',
      bass: 'r - - 5 5 - - r | r - - 5 5 - - a',
      shaker: 'x o o x o o x o',
    },
    {
      chords: 'Fmaj7 | Bb7 | Em7 | A7 | Dm7 | D7 | G7sus4 | G7',
      song: `A5 - - G5 A5 - C6 - | Ab5 - - G5 F5 - D5 - | G5 - - F#5 G5 - B5 - | G5 - - F#5 E5 - C#5 - |
             F5 - - E5 F5 - A5 - | F#5 - - G5 A5 - C6 - | C6 - - A5 G5 - F5 - | D5 - E5 F5 G5 - . .`,
      guitar: '1 - 2 3 - 2 3 -',
      pad: '*',
      bass: 'r - - - 5 - - -',
    },
    {
      chords: 'Cmaj7 | Am7 | Dm7 | G7 | Em7 | A7 | Dm7 G7 | C6 G7sus4',
      tune: `G5 - - F5 E5 - D5 - | E5 - - - . E5 G5 A5 | F5 - - E5 D5 - C5 - | D5 - - - . . B4 C5 |
             G5 - - A5 B5 - D6 - | C#6 - - B5 A5 - G5 - | A5 - G5 F5 D5 - B4 - | C5 - - - . . . .`,
      song: '. | . | . | . . . G5 A5 B5 - . | . | . | . | . . . . G5 - F5 -',
      guitar: '* - . * . . * - | . . * - . * - .',
      bass: 'r - - 5 5 - - r | r - - 5 5 - - a',
      shaker: 'x o o x o o x o',
      wood: 'x . . x . . x . | . . x . x . . .',
    },
  ],
});
