/*
 * Keeps which singers and songs ads have unlocked, and picks singers for the lesson. Unlocks are
 * saved as marks under two separate keys. For a song, its row and its mark decide. For a singer,
 * `isWon` also looks at the other games, so an ad watched in the canteen can open her here.
 */
import type { CourseMusicRoleId } from '../../../contracts/rows';
import { _mgrBase } from '../../../core/_mgrBase';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { mark } from '../../../core/save/marks';
import { randomOne } from '../../../core/tools/picks';
import { db } from '../../../data/tables/db';
import { drawLine } from '../classmates';
import { SAVED } from '../saved';
import { countWon, GAMES, isWon } from '../unlocks';

/** The singers and the songs of the singing lesson. */
export class mgrCourseMusic extends _mgrBase {
  /** The singers whom an ad has unlocked here. */
  static get adUnlockRole() {
    return FileRecord.getData(SAVED.KEY_COURSE_MUSIC_ROLE_AD_DATA);
  }
  static unlockRole(roleId: CourseMusicRoleId) {
    // `mark` decides whether the unlock reaches the statistics: a falsy result skips `countWon`.
    if (mark(SAVED.KEY_COURSE_MUSIC_ROLE_AD_DATA, roleId)) countWon(GAMES.singing, roleId);
  }
  static isRoleUnlock(roleId: CourseMusicRoleId): boolean {
    return !!db.get_course_music_role_db(roleId) && isWon(GAMES.singing, roleId);
  }

  static get adUnlockSong() {
    return FileRecord.getData(SAVED.KEY_COURSE_MUSIC_SONG_AD_DATA);
  }
  static unlockSong(songId: string) {
    mark(SAVED.KEY_COURSE_MUSIC_SONG_AD_DATA, songId);
  }
  static isSongUnlock(songId: string): boolean {
    const song = db.get_course_music_song_db(songId);
    // An unknown song is locked. A song without `bAdUnlock` is open with no mark at all.
    return !!song && (!song.bAdUnlock || !!this.adUnlockSong[songId]);
  }

  /** Draws the three singers of a lesson. */
  static randomRoles(): CourseMusicRoleId[] {
    const ids = Object.keys(db.get_course_music_role_db_map());
    return drawLine(ids, (id) => this.isRoleUnlock(id), 'unlock_course_music_role');
  }
  /** An unlocked classmate who can replace one in the line. */
  static replaceRole(line: readonly CourseMusicRoleId[]): CourseMusicRoleId | null {
    // Singers already in the line are left out first, so nobody can stand in it twice. If the rest
    // are all locked, `randomOne` gets an empty list.
    const others = Object.keys(db.get_course_music_role_db_map()).filter((id) => !line.includes(id));
    return randomOne(others.filter((id) => this.isRoleUnlock(id)));
  }
}

// The unlock rules read `adUnlockRole` through the registry. This module imports them, so a direct
// import back would close a cycle.
registry.mgrCourseMusic = mgrCourseMusic;
declare module '../../../core/registry' {
  interface Registry {
    mgrCourseMusic: typeof mgrCourseMusic;
  }
}
