import { piece } from '../music/piece';

const creep = `D4 . F4 . A4 - . . | A4 - G4 F4 D4 - . . | G4 . Bb4 . D5 - . . | D5 - C5 A4 F4 - . . |
               F4 - D4 F4 Bb4 - - - | Bb4 - A4 G4 D5 - - -`;
const secondEnd = 'C#5 - - E5 G5 - E5 - | D5 - - - C#5 - . .';

/** Sneaky, with a wink: somebody in the class hides a secret. */
export const plot = piece({
  tempo: 108,
  beatsInBar: 4,
  room: 'hall',
  players: {
    tune: { reads: 'notes', plays: 'clarinet', level: 0, echo: 0.3 },
    bells: { reads: 'notes', plays: 'celesta', level: -6, echo: 0.4 },
    song: { reads: 'notes', plays: 'ocarina', level: -2, echo: 0.35 },
    pluck: { reads: 'chord', plays: 'pizzicato', around: 'F4', voices: 4, level: -7 },
    pad: { reads: 'chord', plays: 'pad', around: 'F4', voices: 3, level: -14, echo: 0.4, chorus: true },
    bass: { reads: 'bass', plays: 'bass', level: -5, echo: 0.1 },
    drum: { reads: 'beat', plays: 'drum', level: -12, echo: 0.1 },
    triangle: { reads: 'beat', plays: 'triangle', level: -21, echo: 0.4 },
  },
  sections: [
    {
      chords: 'Dm | Dm | Gm | Dm | Bb | Gm | A7 | A7',
      tune: `${creep} | C#5 - - E5 C#5 - A4 - | A4 - - - . . . .`,
      pluck: '. 2 . 3 . 4 . 3',
      bass: 'r . 5 .',
      triangle: 'x . . . | . | . | .',
    },
    {
      chords: 'F | C | Gm | Dm | Bb | F/A | Gm | A7',
      song: `A4 - - C5 F5 - - - | E5 - - D5 C5 - G4 - | Bb4 - - D5 G5 - - - | F5 - - E5 D5 - A4 - |
             D5 - - F5 Bb5 - - - | A5 - - G5 F5 - C5 - | D5 - - Bb4 G4 - D5 - | C#5 - - - E5 - - .`,
      pluck: '1 3 2 4 3 4 2 3',
      pad: '*',
      bass: 'r - - 5 | r - 5 a',
    },
    {
      chords: 'Dm | Dm | Gm | Dm | Bb | Gm | A7 | Dm A7',
      tune: `${creep} | ${secondEnd}`,
      bells: `${creep} | ${secondEnd}`,
      pluck: '. 2 . 3 . 4 . 3',
      bass: 'r . 5 .',
      drum: 'x . o . | x . o o',
      triangle: 'x . . . | . | . | .',
    },
  ],
});
