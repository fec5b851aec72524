/*
 * Fills the shared dance list with the dances of the magic ball. It gives the base class the table
 * rows, the records in mgrGame, the card and the ad point, and opens the answer to a dance, from
 * which the jump button leads to the ball.
 */
import { db } from '../../../../data/tables/db';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { DanceList } from '../lists/DanceList';
import { DancePreDestinationItem } from './DancePreDestinationItem';
import { countAnswer } from './danceAnswers';
import { goToBall } from './goToBall';

/** The dances of the magic ball. */
export class PanelDancePreDestination extends DanceList {
  protected override readonly adPoint = 'dance_answer';
  protected override readonly records = mgrGame;
  protected override readonly Card = DancePreDestinationItem;
  protected override readonly onAnswerBought = countAnswer;
  protected override readonly dances = Object.values(db.get_dance_anim_db_map());

  protected override showAnswer(danceAnimId: string) {
    mgrAlert.openPanelLoading('PanelDanceAnswer', { danceAnimId, fOnJump: () => goToBall(this) });
  }
}
