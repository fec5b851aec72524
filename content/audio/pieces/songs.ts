/** The songs of the lesson: eight bars each, first as beginners sing them, and then as on a stage. */
import { type Piece, piece } from '../music/piece';

/**
 * What differs from song to song; the rest of both arrangements is fixed in shy and splendid.
 */
interface Song {
  /**
   * Taken as it is by shy and raised by 6 percent in splendid: 120 becomes 127.2.
   */
  readonly tempo: number;
  /**
   * Also picks the patterns for strumming, bass and clapping, so it must agree with the marks in
   * each bar of the melody.
   */
  readonly beatsInBar: 3 | 4;
  /**
   * Has as many bars as the melody. A bar may hold two chords, as in "F G".
   */
  readonly chords: string;
  /** For a girl. Boys sing an octave lower. */
  readonly melody: string;
}
type Voice = 'girl' | 'boy';

/**
 * Takes one from every digit, so "F#5 - Bb4" becomes "F#4 - Bb3". This works only for melodies,
 * where digits are octaves: in chords it would turn G7 into G6.
 */
const lower = (melody: string) => melody.replace(/\d/g, (octave) => `${Number(octave) - 1}`);
/**
 * Only the singer's part goes through here. The bells in splendid play the melody as written, an
 * octave above a boy.
 */
const sung = ({ melody }: Song, voice: Voice) => (voice === 'girl' ? melody : lower(melody));
const LEAD = 0.05;
/**
 * The constant assertion keeps the exact instrument names as types; without it they would widen to
 * plain strings.
 */
const SINGERS = { girl: 'girlSinging', boy: 'boySinging' } as const;
/**
 * One mark for each beat. A new metre needs an entry here and its own bass and clap in splendid,
 * which treats whatever isn't 3 as four beats.
 */
const STRUM = { 3: '1 * *', 4: '1 * 2 *' };

/** The child sings to a few plucked strings, and not exactly what is written. */
const shy = (song: Song, voice: Voice): Piece =>
  piece({
    tempo: song.tempo,
    beatsInBar: song.beatsInBar,
    lead: LEAD,
    room: 'salon',
    players: {
      song: { reads: 'notes', plays: SINGERS[voice], level: 3, echo: 0.15, falters: true },
      pluck: { reads: 'chord', plays: 'pizzicato', around: 'E4', voices: 3, level: -7 },
    },
    sections: [{ chords: song.chords, song: sung(song, voice), pluck: STRUM[song.beatsInBar] }],
  });

/** The same song with a whole band, and every note in its place. */
const splendid = (song: Song, voice: Voice): Piece =>
  piece({
    tempo: song.tempo * 1.06,
    beatsInBar: song.beatsInBar,
    lead: LEAD,
    room: 'hall',
    players: {
      song: { reads: 'notes', plays: SINGERS[voice], level: 3, echo: 0.4 },
      bells: { reads: 'notes', plays: 'celesta', level: -7, echo: 0.4 },
      strings: { reads: 'chord', plays: 'strings', around: 'G4', voices: 4, level: -9, echo: 0.4, chorus: true },
      pluck: { reads: 'chord', plays: 'pizzicato', around: 'E4', voices: 3, level: -8 },
      bass: { reads: 'bass', plays: 'pizzicato', level: -3 },
      clap: { reads: 'beat', plays: 'woodblock', level: -16, echo: 0.3 },
    },
    sections: [
      {
        chords: song.chords,
        song: sung(song, voice),
        bells: song.melody,
        strings: '*',
        pluck: STRUM[song.beatsInBar],
        bass: song.beatsInBar === 3 ? 'r . 5' : 'r . 5 .',
        clap: song.beatsInBar === 3 ? '. x x' : '. x . x',
      },
    ],
  });

const inAllWays = (song: Song) => ({
  normalGirl: shy(song, 'girl'),
  normalBoy: shy(song, 'boy'),
  specialGirl: splendid(song, 'girl'),
  specialBoy: splendid(song, 'boy'),
});

/**
 * The pieces are built as soon as this module loads. For example, cloudBread.specialBoy runs at
 * 132 * 1.06 = 139.92, starts on B3 instead of B4, and has the bass "r . 5" under the clap ". x
 * x".
 */
export const songPieces = {
  rainbowSlide: inAllWays({
    tempo: 120,
    beatsInBar: 4,
    chords: 'C | Am | F | G | C | Em | F G | C',
    melody: `E5 G5 E5 C5 | A4 C5 E5 - | F5 A5 F5 C5 | D5 - G4 - |
           G5 E5 C5 E5 | G5 - B4 - | A4 C5 D5 B4 | C5 - - .`,
  }),
  cloudBread: inAllWays({
    tempo: 132,
    beatsInBar: 3,
    chords: 'G | Em | C | D | G | C | D | G',
    melody: 'B4 D5 G5 | E5 - B4 | C5 E5 G5 | F#5 - D5 | G5 B4 D5 | E5 C5 E5 | D5 F#5 A4 | G4 - .',
  }),
  sleepyMoon: inAllWays({
    tempo: 90,
    beatsInBar: 4,
    chords: 'F | Dm | Bb | C | F | Am | Gm C | F',
    melody: `A4 - C5 - | D5 - A4 F4 | D5 - Bb4 - | C5 - - G4 |
           C5 - A4 C5 | E5 - C5 - | D5 Bb4 G4 E4 | F4 - - .`,
  }),
  littleBoat: inAllWays({
    tempo: 126,
    beatsInBar: 4,
    chords: 'D | A | Bm | G | D | A | G A | D',
    melody: `F#5 D5 A4 D5 | E5 - C#5 - | D5 F#5 B4 D5 | B4 - D5 - |
           A4 D5 F#5 A5 | E5 C#5 E5 - | G5 B4 A4 C#5 | D5 - - .`,
  }),
  starBall: inAllWays({
    tempo: 116,
    beatsInBar: 4,
    chords: 'Am | F | C | G | F | C | G | C',
    melody: `E5 - A4 C5 | C5 F5 A5 - | G5 - E5 C5 | D5 B4 G4 - |
           A4 C5 F5 - | E5 G5 C5 - | B4 D5 G5 D5 | C5 - - .`,
  }),
};
