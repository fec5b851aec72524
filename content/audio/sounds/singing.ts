/** The singing lesson: every song in four versions, and what a child says before she starts. */
import { songs, soundOf, WAYS } from '../../classroom/songs';
import type { Sounds } from '../catalogue';
import { songPieces } from '../pieces/songs';
import { boy, girl } from '../voice/lines';

const sung = songs.flatMap((song) => WAYS.map((way) => [soundOf(song, way), songPieces[song.piece][way]]));

export default {
  ...Object.fromEntries(sung),
  '24': girl('cheer', 'My turn, my turn!'),
  '25': girl('invite', 'Listen to my song!'),
  '26': girl('giggle', 'I am so excited!'),
  '24-n': boy('cheer', 'My turn, my turn!'),
  '25-n': boy('invite', 'Listen to my song!'),
  '26-n': boy('giggle', 'I am so excited!'),
} satisfies Sounds;
