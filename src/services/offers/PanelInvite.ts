import { _G } from '../../core/_G';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { withNodes } from '../../ui/base/withNodes';
import { mgrSdk } from '../channel/mgrSdk';
import { SAVED } from '../saved';
import { giveThanks, THANKS, wasThanked } from './gifts';
import { ThanksOffer } from './ThanksOffer';

/** By the time the button changes its text, the player is on the channel's page. */
const RATING_SECONDS = 5;

const NODES = {
  cc_buttonToGo: 'UIButton',
  cc_labelBtnName: 'Label',
} as const;

/** `enabled` is true until the page for ratings has been opened. */
const getRatingState = () => FileRecord.getData(SAVED.KEY_PREVIEW_DATA);

/**
 * Offers gifts for rating the game. No channel confirms a rating, so the second tap gives them.
 * No way leads here yet.
 */
export class PanelInvite extends withNodes(ThanksOffer, NODES) {
  override openAndCloseAnimEnabled = false;
  override buildUi() {
    this.showThanksGifts();
    this.showCaption();
  }
  private showCaption() {
    this.labelBtnName.text = getRatingState().enabled ? '立即评分' : '领取奖励';
  }

  on_click_buttonToGo() {
    if (wasThanked(THANKS.rating)) this.closeWith(() => registry.mgrAlert.alertDialog('已领取奖励'));
    else if (getRatingState().enabled) this.openRatingPage();
    else this.closeWith(() => this.giveGifts());
  }
  private openRatingPage() {
    FileRecord.changeData(SAVED.KEY_PREVIEW_DATA, { enabled: false });
    mgrSdk.openReview();
    this.scheduleOnce(RATING_SECONDS, this.showCaption);
  }
  private giveGifts() {
    giveThanks(THANKS.rating);
    _G.sendMsg('CLOSE_BUTTON_INVITE');
  }
}
