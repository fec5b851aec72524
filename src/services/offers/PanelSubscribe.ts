import { FileRecord } from '../../core/save/FileRecord';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { mgrSdk } from '../channel/mgrSdk';
import { SAVED } from '../saved';
import { GiftOffer } from './GiftOffer';
import { SUBSCRIBE_GIFTS } from './gifts';

/** Statistics events: the panel is shown, and its button is pressed. */
const EVENT = { shown: 2504, pressed: 2505 };
/** The kinds of notices that the player subscribes to. */
const TEMPLATE_IDS = [1];

/** Offers gifts for subscribing to the channel's notices. */
export class PanelSubscribe extends GiftOffer {
  protected readonly gifts = SUBSCRIBE_GIFTS;
  protected readonly successMessage = 'MSG_ON_ADD_SUBSCRIBE_RESULT';

  override buildUi() {
    super.buildUi();
    GameStatistics.statisCommonEvent(EVENT.shown);
  }
  protected wasRewarded() {
    return FileRecord.getData(SAVED.SUBSCRIBE_COUNT) !== 1;
  }

  on_click_buttonSub() {
    GameStatistics.statisCommonEvent(EVENT.pressed);
    mgrSdk.addSubscribe(TEMPLATE_IDS);
  }
}
