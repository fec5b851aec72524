import { db } from '../../../../data/tables/db';
import { isInEdition } from '../../../../data/tables/editions';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { DanceList } from '../lists/DanceList';
import { DanceWithMePreDestinationItem } from './DanceWithMePreDestinationItem';
import { mgrDanceWithMe } from './mgrDanceWithMe';

/** The dances for two whose edition is open. */
export class PanelDanceWithMePreDestination extends DanceList {
  protected override readonly adPoint = 'dance_with_me_answer';
  protected override readonly records = mgrDanceWithMe;
  protected override readonly Card = DanceWithMePreDestinationItem;
  protected override readonly dances = Object.values(db.get_dance_with_me_anim_db_map()).filter(isInEdition);

  /** The panel's button leads back to the pad. */
  protected override showAnswer(danceAnimId: string) {
    mgrAlert.openPanelLoading('PanelDanceAnswer', {
      btnText: '知道了',
      danceAnimId,
      bFromDanceWithMe: true,
      fOnJump: () => this.close(),
    });
  }
}
