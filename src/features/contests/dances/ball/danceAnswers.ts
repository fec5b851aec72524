import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrGame } from '../../../../hub/game/mgrGame';

/** Some dances have a statistics event for their bought answer. */
export function countAnswer(danceId: string) {
  const event = db.get_dance_anim_db(danceId)?.statistics;
  if (event) GameStatistics.statisCommonEvent(event);
}
/** An ad has told where a dance is drawn: the player may look it up from now on. */
export function keepAnswer(danceId: string) {
  mgrGame.addRecordAdDanceAnswer(danceId);
  countAnswer(danceId);
}
