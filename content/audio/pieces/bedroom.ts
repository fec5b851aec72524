import { piece } from '../music/piece';

/** Calm: late morning light, nothing has to be done. */
export const bedroom = piece({
  tempo: 84,
  beatsInBar: 4,
  room: 'hall',
  players: {
    tune: { reads: 'notes', plays: 'piano', level: 0, echo: 0.3 },
    answer: { reads: 'notes', plays: 'musicBox', level: -7, echo: 0.45 },
    song: { reads: 'notes', plays: 'ocarina', level: -3, echo: 0.4 },
    harp: { reads: 'chord', plays: 'harp', around: 'A3', level: -7, echo: 0.3 },
    pad: { reads: 'chord', plays: 'pad', around: 'F4', voices: 3, level: -13, echo: 0.4, chorus: true },
    bass: { reads: 'bass', plays: 'bass', level: -9, echo: 0.1 },
  },
  sections: [
    {
      chords: 'Fadd9 | Am7 | Gm7 | C7sus4 C7 | Dm7 | Am7 | Bb | C7sus4 C7',
      tune: `C5 - - D5 C5 - A4 - | G4 - A4 - C5 - - - | D5 - - E5 D5 - Bb4 - | F5 - - - E5 - D5 - |
             F5 - - G5 F5 - D5 - | C5 - D5 - E5 - - - | F5 - E5 D5 Bb4 - D5 - | C5 - - - - - . .`,
      answer: '. | . . . . . E5 G5 A5 | . | . | . | . . . . . G5 A5 C6 | . | . . F5 G5 E5 - - -',
      harp: '1 2 3 4 3 2 3 2',
      bass: 'r - - 5',
    },
    {
      chords: 'Bbmaj7 | C7 | Am7 | Dm7 | Gm7 | C7 | Fmaj7 | C7sus4',
      song: `D5 - - - F5 - E5 D5 | E5 - - - G5 - F5 E5 | C5 - - - E5 - D5 C5 | D5 - F5 - A5 - - - |
             Bb5 - - A5 G5 - F5 - | G5 - - F5 E5 - D5 - | C5 - - D5 E5 - C5 - | D5 - C5 - - - . .`,
      tune: '. | . | . | . . . . . D4 F4 A4 | . | . | . | . . . . . D5 F5 G5',
      harp: '1 3 2 4 3 4 2 3',
      pad: '*',
      bass: 'r - - - | r - - 5',
    },
    {
      chords: 'Fadd9 | Am7 | Gm7 | C7 | Dm7 | Bbm6 | F/C C7sus4 | F',
      tune: `C5 D5 C5 A4 F5 - - - | E5 - D5 C5 A4 - - - | D5 E5 D5 Bb4 G5 - - - | E5 - F5 G5 C5 - - - |
             A5 - - G5 F5 - D5 - | F5 - - G5 F5 - Db5 - | C5 - D5 C5 Bb4 - G4 - | A4 - - G4 F4 - - -`,
      answer: '. | . . . . . A5 G5 E5 | . | . . . . . G5 A5 Bb5 | . | . | . | . . . . . A5 C6 F6',
      harp: '1 2 3 4 3 2 3 4 | 1 3 2 4 3 4 2 3',
      pad: '*',
      bass: 'r - - 5',
    },
  ],
});
