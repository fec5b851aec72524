/**
 * A character can appear in four games under four ids: in the classroom, the canteen, the singing lesson and with the
 * babies. `class_role_summary_db` says which ids are hers. If she is unlocked in one game, she is unlocked in all.
 */
import { registry } from '../../core/registry';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { db } from '../../data/tables/db';
import type { ClassRoleSummaryRow } from '../../tables/classroom';

type RoleId = string | number;

interface Game {
  readonly column: Exclude<keyof ClassRoleSummaryRow, 'id'>;
  /** Statistics event: a character was unlocked here. */
  readonly won: number;
  readonly needsAd: (id: RoleId) => boolean;
  readonly wonRoles: () => Readonly<Record<RoleId, true>>;
}

export const GAMES = {
  classroom: {
    column: 'map_id_in_class_room_role_db',
    won: 48002,
    needsAd: (id) => !!db.get_class_room_role_db_map()[id]?.bAdUnlock,
    wonRoles: () => registry.mgrClassRoom.adUnlockedRole,
  },
  canteen: {
    column: 'map_id_in_canteen_role_db',
    won: 48003,
    needsAd: (id) => !!db.get_canteen_role_db_map()[id]?.bAdUnlock,
    wonRoles: () => registry.mgrCanteen.adUnlockRole,
  },
  singing: {
    column: 'map_id_in_course_music_role_db',
    won: 48004,
    needsAd: (id) => !!db.get_course_music_role_db_map()[id]?.bAdUnlock,
    wonRoles: () => registry.mgrCourseMusic.adUnlockRole,
  },
  babies: {
    column: 'map_id_in_make_baby_role_db',
    won: 48005,
    needsAd: (id) => !!db.get_make_baby_role_db_map()[id]?.bAdv,
    wonRoles: () => registry.mgrMakeBaby.adUnlockRole,
  },
} as const satisfies Record<string, Game>;

const games: readonly Game[] = Object.values(GAMES);

const summariesOf = ({ column }: Game, id: RoleId) =>
  Object.values(db.get_class_role_summary_db_map()).filter((row) => row[column] === id);

/** Whether the character needs no ad, or was unlocked by one in any game. A character without a summary is locked. */
export function isWon(game: Game, id: RoleId): boolean {
  const summary = summariesOf(game, id).at(-1);
  if (!summary) return false;
  const own = games.flatMap((each) => {
    const ownId = summary[each.column];
    return ownId === '' ? [] : [{ needsAd: each.needsAd(ownId), isWonHere: !!each.wonRoles()[ownId] }];
  });
  return own.every(({ needsAd }) => !needsAd) || own.some(({ isWonHere }) => isWonHere);
}

/** Tells the statistics that the character was unlocked in this game. */
export function countWon(game: Game, id: RoleId) {
  for (const summary of summariesOf(game, id)) GameStatistics.statisCommonEvent(game.won, summary.id);
}
