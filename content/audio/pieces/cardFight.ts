import { piece } from '../music/piece';

const call = `B4 - B4 C#5 D5 - F#5 - | G5 - F#5 - D5 - B4 - | C#5 - C#5 D5 E5 - A5 - | F#5 - E5 - C#5 - . .`;
const reply = `B4 - B4 C#5 D5 - F#5 - | B5 - A5 - G5 - D5 - | E5 - G5 - A5 - C#6 - | B5 - - - F#5 - . .`;
const brave = `F#5 - - E5 D5 - A5 - | A5 - - G5 E5 - C#5 - | D5 - - C#5 B4 - F#5 - | E5 - C#5 - A4 - . . |
               B4 - D5 - G5 - B5 - | A5 - - F#5 D5 - . . | E5 - G5 - B5 - A5 - | A5 - - - C#6 - E6 -`;

/** Bold and playful: two friends put down their best cards. */
export const cardFight = piece({
  tempo: 136,
  beatsInBar: 4,
  room: 'salon',
  players: {
    tune: { reads: 'notes', plays: 'strings', level: 0, echo: 0.25 },
    bells: { reads: 'notes', plays: 'glockenspiel', level: -7, echo: 0.3 },
    song: { reads: 'notes', plays: 'clarinet', level: -1, echo: 0.25 },
    piano: { reads: 'chord', plays: 'piano', around: 'A4', voices: 3, level: -7 },
    pluck: { reads: 'chord', plays: 'pizzicato', around: 'F#4', voices: 4, level: -8 },
    bass: { reads: 'bass', plays: 'bass', level: -4, echo: 0.05 },
    drum: { reads: 'beat', plays: 'drum', level: -7, echo: 0.05 },
    snap: { reads: 'beat', plays: 'snap', level: -14, echo: 0.2 },
    shaker: { reads: 'beat', plays: 'shaker', level: -20 },
  },
  sections: [
    {
      chords: 'Bm | G | A | F#m7 | Bm | G | Em7 A7 | Bm',
      tune: `${call} | ${reply}`,
      pluck: '1 2 3 4 3 2 3 4',
      bass: 'r . r r . r 5 .',
      drum: 'x . x . | x . x x',
      snap: '. x . x',
    },
    {
      chords: 'D | A/C# | Bm7 | F#m7 | G | D/F# | Em7 | A7',
      song: brave,
      piano: '* . . * . . * .',
      bass: 'r . r 5 . r 5 .',
      drum: 'x . . x . . x .',
      shaker: 'x o X o x o X o',
    },
    {
      chords: 'Bm | G | A | F#m7 | Bm | G | Em7 A7 | Bm',
      tune: `${call} | ${reply}`,
      bells: `${call} | ${reply}`,
      piano: '* . * . . * . .',
      pluck: '1 2 3 4 3 2 3 4',
      bass: 'r . r r . r 5 .',
      drum: 'x . x . | x . x x',
      snap: '. x . x',
      shaker: 'x o X o x o X o',
    },
    {
      chords: 'G | A | Bm | D | G | A | F#m7 | F#m7',
      tune: 'B5 - - - D6 - - - | C#6 - - - E6 - - - | D6 - - - B5 - - - | A5 - - - F#5 - - . | B5 - - - D6 - - - | C#6 - - - A5 - - - | C#6 - - - - - - - | F#5 - A5 - C#6 - E6 .',
      song: 'D5 - - - G5 - - - | E5 - - - A5 - - - | F#5 - - - - - - - | D5 - - - - - - . | D5 - - - G5 - - - | E5 - - - - - - - | E5 - - - C#5 - - - | A4 - - - - - - .',
      pluck: '1 3 2 4 3 4 2 3',
      bass: 'r - r - | r - 5 -',
      drum: 'x . . . | x . . . | x . . . | x . . . | x . x . | x . x . | x x x x | x x x x',
    },
  ],
});
