/*
 * Gives each song its disc and four sounds, for boy and girl in a normal and a special version.
 * Songs without byAd have no bAdUnlock field at all.
 */
import type { TableContent } from '../../src/tables/registry';
import { discOf, songs, soundOf } from '../classroom/songs';
import { byId } from '../pipeline/byId';

export default byId(
  songs.map((song) => ({
    id: song.id,
    name: song.name,
    cdBgUrl: discOf(song),
    ...(song.byAd && { bAdUnlock: true }),
    normalBoySoundId: soundOf(song, 'normalBoy'),
    normalGirlSoundId: soundOf(song, 'normalGirl'),
    specialBoySoundId: soundOf(song, 'specialBoy'),
    specialGirlSoundId: soundOf(song, 'specialGirl'),
  })),
) satisfies TableContent<'course_music_song_db'>;
