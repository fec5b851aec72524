/** The sounds of the films in which contracts are made and ended. */
import type { Sounds } from '../catalogue';
import { filmKeys, films } from '../effects/films';
import { doll, girl } from '../voice/lines';

export default {
  // Somebody lives in the clock.
  zx_11: doll('hush', 'Listen: tick, tock.'),
  zx_12: doll('ask', 'Who lives in there?'),
  zx_03: doll('wonder', 'Ooh!'),
  zx_04: girl('cheer', 'One!'),
  zx_13: girl('cheer', 'Two!'),
  zx_06: girl('giggle', 'Cuckoo, cuckoo!'),
  zx_14: girl('cheer', 'Here I am!'),
  zx_15: girl('comfort', 'Goodbye, see you soon!'),
  // A princess wakes in the green bud.
  cgz_01: girl('sigh', 'Haaa, good morning.'),
  cgz_02: girl('invite', 'Come and fly with me!'),
  cgz_03: doll('cheer', 'Hihi, I am flying!'),
  // The dream in the soap bubble.
  cgz_1: girl('invite', 'Look, a dream for you.'),
  cgz_5: doll('wonder', 'Ooh, how it shines!'),
  cgz_2: doll('cheer', 'What a dress!'),
  cgz_3: girl('hush', 'Now close your eyes.'),
  cgz_4: doll('giggle', 'I dream of you!'),
  // The rose that would not open.
  snqq_1: girl('sigh', 'My rose stays shut.'),
  snqq_2: doll('comfort', 'Let me help you.'),
  snqq_3: girl('praise', 'It is so beautiful!'),
  // The pearl under the sea.
  hjtgz_1: doll('wonder', 'Ooh, a pearl!'),
  hjtgz_2: girl('invite', 'Touch it, it is yours.'),
  hjtgz_4: doll('cheer', 'I am a sea princess!'),
  // The pumpkin coach.
  gzkc_1: girl('ask', 'Shall we go to the ball?'),
  gzkc_2: girl('cheer', 'One!'),
  gzkc_3: girl('cheer', 'Two!'),
  gzkc_4: girl('cheer', 'Three, a princess!'),
  // The move on the chessboard.
  ky_01: doll('say', 'Go, little pawn!'),
  ky_02: doll('cheer', 'Now you are a queen!'),
  // Kite, paper cranes and piano.
  tz: films.wind,
  jgz: films.lifted,
  pwjsbdjqy: films.cranes,
  xtzz_4: films.piano,
  // What is heard in any film.
  film_bell: films.bell,
  film_song: films.song,
  film_fireworks: films.fireworks,
  ...filmKeys,
} satisfies Sounds;
