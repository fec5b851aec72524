/** What the result screens need to know about the level just played, and the ad that makes up for missing points. */
import type { PanelContexts } from '../../contracts/panels';
import { ROOM_TYPE, type RoomType } from '../../contracts/shared';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { countLevelStep, LEVEL_STEP } from '../../data/statistics/levels';
import { db } from '../../data/tables/db';
import { mgrLevel } from '../../hub/game/mgrLevel';
import type { DressLevelRow } from '../../tables/levels';
import { mgrSpecialLevel } from '../mgrSpecialLevel';

export const ADD_SCORE = 'weituo_add_score';

/** Statistics event: the player's reply to the offer of points for an ad. */
const ANSWER_EVENT = 5029;
const ANSWER = { noAd: 0, ad: 1 };

/** Whether the level is a special one. Without a room type it is a client's level. */
export const isSpecial = (roomType?: RoomType) => roomType === ROOM_TYPE.special;
export const levelOf = (roomType?: RoomType): Readonly<DressLevelRow> | undefined =>
  isSpecial(roomType) ? mgrSpecialLevel.curLevelDb : db.get_level_db(mgrLevel.curLevelIdx ?? 0);

/**
 * The index under which the statistics count the level. It is 0 for the first level and for special ones, and these are
 * not counted.
 */
export const countedLevel = (roomType?: RoomType) => (isSpecial(roomType) ? 0 : (mgrLevel.curLevelIdx ?? 0));
/** Ends the level, with or without the bonus for an ad, and counts how its result is shown. */
export function endLevel({ fOnClick, roomType }: PanelContexts['PanelOver'], hasBonus: boolean) {
  fOnClick?.(hasBonus);
  countLevelStep(countedLevel(roomType), hasBonus ? LEVEL_STEP.shownWithBonus : LEVEL_STEP.shownAsItIs);
  if (!hasBonus) GameStatistics.statisCommonEvent(ANSWER_EVENT, ANSWER.noAd);
}
/** The first screen of a result counts whether the player takes the ad; the remedy does not. */
export function countAdChosen() {
  GameStatistics.statisCommonEvent(ANSWER_EVENT, ANSWER.ad);
}
