import { piece } from '../music/piece';

/** A lullaby for a character who sleeps in the ice. It becomes warmer as the ice melts. */
export const ice = piece({
  tempo: 84,
  beatsInBar: 3,
  room: 'hall',
  players: {
    tune: { reads: 'notes', plays: 'celesta', level: 0, echo: 0.45 },
    song: { reads: 'notes', plays: 'clarinet', level: -2, echo: 0.35 },
    pluck: { reads: 'chord', plays: 'pizzicato', around: 'D4', voices: 3, level: -9, echo: 0.3 },
    strings: { reads: 'chord', plays: 'strings', around: 'F#4', voices: 3, level: -13, echo: 0.4, chorus: true },
    bass: { reads: 'bass', plays: 'pizzicato', level: -7, echo: 0.2 },
  },
  sections: [
    {
      chords: 'D | A/C# | Bm | G | D | Em | A7 | A7',
      tune: `F#5 - - A5 - - | E5 - - A5 - - | D5 - - F#5 - E5 | D5 - - - . . |
             F#5 - - A5 - D6 | B5 - - G5 - - | A5 - G5 E5 - C#5 | E5 - - - . .`,
      pluck: '1 2 3',
    },
    {
      chords: 'D | A/C# | Bm | G | Em | A7 | D | A7',
      song: `A4 - - F#4 - A4 | C#5 - - A4 - - | B4 - - D5 - C#5 | B4 - - G4 - - |
             G4 - A4 B4 - D5 | C#5 - B4 A4 - G4 | F#4 - - - - - | E4 - - - . .`,
      tune: '. | . . . E6 - C#6 | . | . . . D6 - B5 | . | . . . G5 - E5 | . . . A5 - D6 | .',
      pluck: '. * *',
      strings: '*',
      bass: 'r . .',
    },
    {
      chords: 'G | D/F# | Em | A | G | D/F# | Em A7 | D',
      tune: `B5 - D6 B5 - G5 | A5 - D6 A5 - F#5 | G5 - B5 G5 - E5 | A5 - - E5 - - |
             B5 - D6 B5 - G5 | A5 - F#6 D6 - A5 | G5 - B5 A5 - C#6 | D6 - - - . .`,
      song: `D5 - - B4 - - | A4 - - D5 - - | B4 - - G4 - - | C#5 - - - - . |
             D5 - - B4 - - | A4 - - F#4 - - | G4 - - E4 - G4 | F#4 - - - . .`,
      pluck: '1 2 3',
      strings: '*',
      bass: 'r . 5',
    },
    {
      chords: 'D | A/C# | Bm | G | Em | A7 | D | A7',
      tune: `F#5 - - A5 - - | E5 - - A5 - - | D5 - - F#5 - E5 | D5 - - B4 - - |
             E5 - G5 B5 - - | A5 - G5 E5 - C#5 | D5 - - A5 - - | E5 - - - . .`,
      pluck: '. * *',
      strings: '*',
      bass: 'r . .',
    },
  ],
});
