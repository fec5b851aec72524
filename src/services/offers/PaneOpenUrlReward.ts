import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { FileRecord } from '../../core/save/FileRecord';
import { mgrSdk } from '../channel/mgrSdk';
import { SAVED } from '../saved';
import { GiftOffer } from './GiftOffer';
import { DOWNLOAD_GIFTS } from './gifts';

/** Offers gifts for downloading the game as an app. */
export class PaneOpenUrlReward extends GiftOffer {
  override panelStyle = PANEL_STYLE.overlay;
  protected readonly gifts = DOWNLOAD_GIFTS;
  protected readonly successMessage = 'OPEN_URL_ARK_REWARD_SUCCEND';

  protected wasRewarded() {
    return FileRecord.getData(SAVED.OPEN_URL_REWARD) === 1;
  }

  on_click_buttonSub() {
    mgrSdk.openUrlApk();
  }
}
