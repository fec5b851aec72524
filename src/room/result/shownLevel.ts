/** What the screens of a result ask about the level that was played, and the ad that makes up for missing points. */

import type { RoomType } from '../../contracts/shared';
import { ROOM_TYPE } from '../../contracts/shared';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { db } from '../../data/tables/db';
import { mgrLevel } from '../../hub/game/mgrLevel';
import { mgrAdv } from '../../services/ads/mgrAdv';
import type { DressLevelRow } from '../../tables/levels';
import { mgrSpecialLevel } from '../mgrSpecialLevel';

export const ADD_SCORE = 'weituo_add_score';

/** Numbers of the statistics. */
const CLIENT_EVENT = 11000;
const [ANSWER_EVENT, AD_ANSWER] = [5029, 1];

/** Without a type it is the level of a client. */
export const isSpecial = (roomType?: RoomType) => roomType === ROOM_TYPE.special;
export const levelOf = (roomType?: RoomType): Readonly<DressLevelRow> | undefined =>
  isSpecial(roomType) ? mgrSpecialLevel.curLevelDb : db.get_level_db(mgrLevel.curLevelIdx ?? 0);

/** Levels of clients are counted, but for the first one. */
export const countedLevel = (roomType?: RoomType) => (isSpecial(roomType) ? 0 : (mgrLevel.curLevelIdx ?? 0));
/** 2 shown as it is, 3 with the ad's points, 4 the client has answered. */
export function countResult(roomType: RoomType | undefined, value: 2 | 3 | 4) {
  const index = countedLevel(roomType);
  if (index > 0) GameStatistics.statisCommonEvent(CLIENT_EVENT + index, value);
  if (value === 2) GameStatistics.statisCommonEvent(ANSWER_EVENT, 0);
}
/** The first screen of a result counts whether the player takes the ad; the remedy does not. */
export function chooseAddScoreAd() {
  GameStatistics.statisCommonEvent(ANSWER_EVENT, AD_ANSWER);
  playAddScoreAd();
}
export function playAddScoreAd() {
  mgrAdv.dispatchAdv(ADD_SCORE, null, true);
}
