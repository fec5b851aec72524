import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrGame } from '../../../../hub/game/mgrGame';

/** Some dances have a statistics event for an answer that was bought. */
export function countAnswer(danceId: string) {
  const event = db.get_dance_anim_db(danceId)?.statistics;
  if (event) GameStatistics.statisCommonEvent(event);
}
/** An ad has shown where a dance is drawn. From now on, the player can look it up. */
export function keepAnswer(danceId: string) {
  mgrGame.addRecordAdDanceAnswer(danceId);
  countAnswer(danceId);
}
