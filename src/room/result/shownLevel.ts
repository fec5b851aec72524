/** What the result screens need to know about the level just played, and the ad that makes up for missing points. */
import { ROOM_TYPE, type RoomType } from '../../contracts/shared';
import { db } from '../../data/tables/db';
import { mgrLevel } from '../../hub/game/mgrLevel';
import type { DressLevelRow } from '../../tables/levels';
import { mgrSpecialLevel } from '../mgrSpecialLevel';

export const ADD_SCORE = 'weituo_add_score';

/** Whether the level is a special one. Without a room type it is a client's level. */
export const isSpecial = (roomType?: RoomType) => roomType === ROOM_TYPE.special;
export const levelOf = (roomType?: RoomType): Readonly<DressLevelRow> | undefined =>
  isSpecial(roomType) ? mgrSpecialLevel.curLevelDb : db.get_level_db(mgrLevel.curLevelIdx ?? 0);

/**
 * The index under which the statistics count the level. It is 0 for the first level and for special ones, and these are
 * not counted.
 */
export const countedLevel = (roomType?: RoomType) => (isSpecial(roomType) ? 0 : (mgrLevel.curLevelIdx ?? 0));
