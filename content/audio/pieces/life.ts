import { piece } from '../music/piece';

const steps = `D5 - G5 - B5 - A5 G5 | G5 - E5 - B4 - - - | E5 - G5 - C6 - A5 G5 | A5 - F#5 - D5 - - - |
               D5 - G5 - B5 - D6 B5 | G5 - E5 - G5 - B5 - | C6 - A5 - F#5 - A5 - | G5 - - - - - . .`;

/** A child practises the piano by an open window, and dreams of all that she might become. */
export const life = piece({
  tempo: 104,
  beatsInBar: 4,
  swing: 0.08,
  room: 'salon',
  players: {
    tune: { reads: 'notes', plays: 'piano', level: 0, echo: 0.3 },
    song: { reads: 'notes', plays: 'clarinet', level: -2, echo: 0.3 },
    bells: { reads: 'notes', plays: 'musicBox', level: -7, echo: 0.4 },
    left: { reads: 'chord', plays: 'piano', around: 'G3', voices: 3, level: -8, echo: 0.25 },
    strings: { reads: 'chord', plays: 'strings', around: 'G4', voices: 3, level: -14, echo: 0.35, chorus: true },
    bass: { reads: 'bass', plays: 'pizzicato', level: -7, echo: 0.1 },
  },
  sections: [
    {
      chords: 'G | Em7 | C | D7 | G | Em7 | Am7 D7 | G',
      tune: steps,
      left: '1 . 3 2 . 3 2 .',
    },
    {
      chords: 'C | D/F# | G | Em7 | C | Am7 | D7 | D7',
      song: `E5 - - G5 C5 - - - | F#5 - - A5 D5 - - - | G5 - - B5 D5 - - - | B4 - D5 - E5 - - - |
             E5 - - G5 C5 - - - | A4 - C5 - E5 - G5 - | F#5 - - A5 C6 - A5 - | A5 - F#5 - D5 - . .`,
      left: '1 . 3 2 . 3 2 .',
      strings: '*',
      bass: 'r . . . 5 . . .',
    },
    {
      chords: 'G | Em7 | C | D7 | G | Em7 | Am7 D7 | G',
      tune: steps,
      bells: steps,
      left: '1 . 3 2 . 3 2 .',
      strings: '*',
      bass: 'r . . 5 r . . .',
    },
    {
      chords: 'Em | C | G/B | D7 | Em | C | Am7 | D7',
      bells: `B5 - - G5 E5 - - - | G5 - - E5 C5 - - - | B4 - D5 - G5 - D5 - | F#5 - - A5 D5 - - - |
              E5 - G5 - B5 - - - | C6 - A5 G5 E5 - - - | A5 - G5 - E5 - C5 - | D5 - F#5 - A5 - . .`,
      left: '1 . 3 2 . 3 2 .',
      bass: 'r . . . 5 . . .',
    },
  ],
});
