import { piece } from '../music/piece';

/** Curious, never frightening: a waltz on tiptoe while the bass creeps down the stairs. */
export const cottage = piece({
  tempo: 110,
  beatsInBar: 3,
  room: 'hall',
  players: {
    tune: { reads: 'notes', plays: 'celesta', level: 0, echo: 0.4 },
    song: { reads: 'notes', plays: 'clarinet', level: -1, echo: 0.35 },
    pluck: { reads: 'chord', plays: 'pizzicato', around: 'D4', voices: 3, level: -7, echo: 0.25 },
    strings: { reads: 'chord', plays: 'strings', around: 'F4', voices: 3, level: -14, echo: 0.4, chorus: true },
    bass: { reads: 'bass', plays: 'pizzicato', level: -5, echo: 0.2 },
    clock: { reads: 'beat', plays: 'woodblock', level: -19, echo: 0.5 },
  },
  sections: [
    {
      chords: 'Dm | A7/C# | Dm/C | G/B | Bbmaj7 | Gm6 | A7 | A7',
      tune: `A5 - G#5 A5 F5 - | G5 - F#5 G5 E5 - | F5 - E5 F5 D5 - | D5 - E5 D5 B4 - |
             D5 - E5 F5 A5 - | G5 - F5 E5 D5 - | C#5 - D5 E5 G5 - | E5 - C#5 - . .`,
      pluck: '. * *',
      bass: 'r . .',
    },
    {
      chords: 'Dm | A7/C# | Dm/C | G/B | Bbmaj7 | Gm6 | Gm6 A7 | Dm',
      tune: `A5 - G#5 A5 D6 - | G5 - F#5 G5 C#6 - | F5 - E5 F5 A5 - | B5 - A5 G5 D5 - |
             D5 - E5 F5 A5 - | Bb5 - A5 G5 E5 - | G5 F5 E5 E5 D5 C#5 | D5 - - - . .`,
      pluck: '. * * | . 3 2',
      strings: '*',
      bass: 'r . . | r . 5',
      clock: 'x . . | o . .',
    },
    {
      chords: 'F | C7 | F | A7 | Dm | Gm | Bb | A7',
      song: `A4 - Bb4 C5 F5 - | E5 - D5 C5 Bb4 - | A4 - Bb4 C5 F5 - | E5 - F5 E5 C#5 - |
             D5 - E5 F5 A5 - | G5 - F5 - D5 - | F5 - E5 D5 Bb4 - | A4 - B4 C#5 - .`,
      tune: '. | . | . | . . . . G5 A5 | . | . . . Bb5 A5 G5 | . | . . . . E5 G5',
      strings: '*',
      pluck: '1 2 3',
      bass: 'r . 5',
    },
    {
      chords: 'Dm | Dm | Gm6 | Gm6 | A7 | A7 | Dm | A7',
      tune: `. . A5 G#5 A5 . | F5 . D5 . . . | . . Bb5 A5 Bb5 . | G5 . E5 . . . |
             . . G5 F#5 G5 . | E5 . C#5 . . . | . . F5 E5 F5 . | A5 . E5 . . .`,
      song: '. | . . . . F4 A4 | Bb4 - - - - . | . . . . G4 Bb4 | A4 - - - - . | . . . . E4 G4 | F4 - - - - . | E4 - - - . .',
      bass: 'r . 5 | r . 3',
      clock: 'x . o . x . | o . x . o .',
    },
    {
      chords: 'Dm | A7/C# | Dm/C | G/B | Bbmaj7 | Gm6 | Gm6 A7 | Dm',
      song: `A4 - G#4 A4 F4 - | G4 - F#4 G4 E4 - | F4 - E4 F4 D4 - | D4 - E4 D4 B3 - |
             D4 - E4 F4 A4 - | Bb4 - A4 G4 E4 - | G4 F4 E4 E4 D4 C#4 | D4 - - - . .`,
      tune: `. . . . D6 A5 | . . . . C#6 G5 | . . . . A5 F5 | . . . . G5 D5 |
             . | . . . . D6 Bb5 | . | . . F5 G5 A5 D6`,
      pluck: '. * *',
      strings: '*',
      bass: 'r . . | r . 5',
      clock: 'x . . | o . .',
    },
  ],
});
