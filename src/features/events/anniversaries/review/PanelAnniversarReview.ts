import { mgrPart } from '../../../../avatar/parts/mgrPart';
import type { PanelName } from '../../../../contracts/panels';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { iconOf } from '../../../../data/tables/items';
import { PanelDialogCat } from '../../../../hub/cat/PanelDialogCat';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { mgrAnniversary } from '../mgrAnniversary';
import { ReviewPanel } from './ReviewPanel';

/** How many questions the player is asked at the end of the path. */
const QUESTIONS = 2;
const SHARE_SLOT = 45;
const CAT_SLOT = 45;

/** Statistics events: the player goes on; she sees the last page again after taking the gift; she takes the gift. */
const WALKS_ON = 42002;
const SEES_END_AGAIN = 42006;
const TAKES_GIFT = 42007;

/** The review of the first anniversary. The player adds two entries of her own, and gets a garment. */
export class PanelAnniversarReview extends ReviewPanel {
  protected readonly manager = mgrAnniversary;

  private get gift() {
    return db.get_anniversary_reward_db(1);
  }

  override buildUi() {
    super.buildUi();
    this.spriteReward.loadImage(iconOf(this.gift?.itemId));
  }

  on_click_buttonGo() {
    GameStatistics.statisCommonEvent(WALKS_ON);
    if (this.curPge + 1 < this.pages.length) {
      this.curPge += 1;
      mgrAnniversary.addCurPage();
    } else {
      this.curPge = this.pages.length - 1;
      if (mgrAnniversary.getPlayerQuestionnaireData().length < QUESTIONS) this.askNext();
      else this.showEnd();
    }
    this.updateList();
  }
  private askNext() {
    const question = db.get_anniversary_questionnaire_db(mgrAnniversary.curQuestionnaireId);
    if (question) mgrAlert.openPanelLoading(question.panelName as PanelName);
  }
  private showEnd() {
    const { anniversaryEnd, bAnniversaryReward } = mgrAnniversary;
    this.spriteEnd.visible = true;
    this.buttonOk.node.visible = anniversaryEnd;
    this.spriteBox.visible = !bAnniversaryReward;
    if (!anniversaryEnd) {
      mgrAlert.openPanelLoading('PanelAnniversarRank');
      mgrAnniversary.setAnniversaryEnd(true);
    } else if (bAnniversaryReward) {
      GameStatistics.statisCommonEvent(SEES_END_AGAIN, 0);
    }
    mgrAlert.tryOpenShare(this, SHARE_SLOT, '快让小伙伴们看看你的周年回顾吧！', '你完成了周年回顾！');
    PanelDialogCat.tryOpenPanel(CAT_SLOT);
  }

  on_click_buttonRview() {
    const { gift } = this;
    if (mgrAnniversary.bAnniversaryReward || !gift) return;
    const { itemId, count } = gift;
    GameStatistics.statisCommonEvent(TAKES_GIFT, 1);
    mgrAnniversary.setbAnniversaryReward(true);
    mgrAlert.addAndAlert({ itemId, count });
    mgrPart.setWearPart(itemId);
    this.close();
  }
}
