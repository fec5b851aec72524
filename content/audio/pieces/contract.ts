import { piece } from '../music/piece';

/** Dreamy: a music box turns slowly in the moonlight. */
export const contract = piece({
  tempo: 74,
  beatsInBar: 3,
  room: 'dream',
  players: {
    tune: { reads: 'notes', plays: 'musicBox', level: 0, echo: 0.35 },
    under: { reads: 'notes', plays: 'piano', level: -6, echo: 0.3 },
    harp: { reads: 'chord', plays: 'harp', around: 'B3', voices: 3, level: -8, echo: 0.3 },
    pad: { reads: 'chord', plays: 'pad', around: 'D4', voices: 3, level: -12, echo: 0.4, chorus: true },
    bass: { reads: 'bass', plays: 'bass', level: -10, echo: 0.15 },
  },
  sections: [
    {
      chords: 'G | G/B | C | G | Em7 | Am7 | D7sus4 | D7',
      tune: 'D5 - E5 | D5 - B4 | C5 - D5 | B4 - - | B4 - D5 | C5 - B4 | A4 - G4 | A4 - -',
      harp: '1 2 3 2 3 2',
      pad: '*',
      bass: 'r - -',
    },
    {
      chords: 'G | Em7 | Cmaj7 | Cm6 | G/D | D7 | G | G',
      tune: 'D5 - E5 | G5 - F#5 | E5 - D5 | Eb5 - D5 | D5 - - C5 B4 - | C5 - A4 | G4 - - | - - .',
      under: '. | . | . | . | . | . | . . B4 C5 D5 - | G5 - - . . .',
      harp: '1 2 3 2 3 2',
      pad: '*',
      bass: 'r - - | r - 5',
    },
    {
      chords: 'C | G/B | Am7 | G | C | G/B | A7 | D7sus4 D7',
      tune: `E5 - - D5 C5 - | D5 - - C5 B4 - | C5 - - B4 A4 - | B4 - - - - . |
             E5 - - F#5 G5 - | B5 - - A5 G5 - | G5 - - F#5 E5 - | D5 - - C5 A4 -`,
      under: 'G4 - - | G4 - - | E4 - - | D4 - - | G4 - - | D4 - - | C#4 - - | G4 - - F#4 - -',
      harp: '1 3 2 3 2 3',
      bass: 'r - -',
    },
    {
      chords: 'G | Cm6/G | G | D7sus4',
      tune: 'D5 - E5 | Eb5 - D5 | D5 - B4 | A4 - -',
      harp: '1 2 3 2 3 2',
      pad: '*',
      bass: 'r - -',
    },
  ],
});
