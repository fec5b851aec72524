import { ITEM_REASON } from '../../../contracts/ITEM_REASON';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { Timer } from '../../../core/Timer';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrRankHuDong } from '../../../hub/ranks/champion/mgrRankHuDong';
import { GConfig } from '../../../sdk/GConfig';
import { CURRENCY } from '../../../tables/items';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { mgrEgg } from './mgrEgg';
import { PanelDialogEgg } from './PanelDialogEgg';

/** Statistics event. */
const SHOWN = 7313;
const PRIZE = { diamonds: { itemId: CURRENCY.diamond, count: 10 }, coins: { itemId: CURRENCY.coin, count: 1000 } };
const FILLS = 0.1;

const NODES = {
  cc_timeLabel: 'Label',
  cc_timeBar: 'UIBarMask',
  cc_buttonGet: 'UIButton',
} as const;

/** A gift for quick fingers: the box opens after this many taps. The clock starts with the first one. */
export class PanelEgg extends withNodes(PanelBase, NODES) {
  override openAndCloseAnimEnabled = true;
  private leftTime = db.game_cnf.egg_click_time;
  private bUpdateTime = false;
  private curClickCount = 0;
  private isChanceUsed = false;

  override buildUi() {
    GameStatistics.statisCommonEvent(SHOWN);
    this.timeLabel.font = GConfig.bmf_score;
    this.showTime();
    this.timeBar.progress = 0;
    this.buttonGet.clickDelta = 0;
    this.buttonGet.interactable = false;
    Timer.callLater(0.3, () => this.invite(), this);
  }
  private invite() {
    this.buttonGet.interactable = true;
    this.tell(`剩下${db.game_cnf.egg_click_time}秒，赶快抢礼物吧~`, '提示');
  }
  private tell(desc: string, title: string, confirmText?: string, confirm = () => {}) {
    mgrPanel.openPanel(PanelDialogEgg, { desc, title, confirmText, confirm });
  }
  private showTime() {
    this.timeLabel.text = `${Math.ceil(this.leftTime)}`;
  }

  override update() {
    if (!this.bUpdateTime) return;
    this.leftTime = Math.max(this.leftTime - Timer.deltaTime, 0);
    this.showTime();
    if (this.leftTime === 0) this.lose();
  }
  private lose() {
    this.stop();
    this.tell('手速不够，大量奖励擦肩而过', '抢礼物失败', '关闭', () => this.close());
  }
  private stop() {
    this.bUpdateTime = false;
    this.buttonGet.interactable = false;
  }

  on_click_buttonGet() {
    this.bUpdateTime = true;
    this.curClickCount += 1;
    const share = this.curClickCount / db.game_cnf.egg_click_count;
    if (share >= 1) this.win();
    this.timeBar.progressTo(share, null, FILLS);
  }
  /** The player gets the prize at once, even if she leaves before it is shown. */
  private win() {
    this.stop();
    this.useChance();
    const prize = mgrEgg.isEggDiamond ? PRIZE.diamonds : PRIZE.coins;
    mgrEgg.eggCount += 1;
    mgrAlert.addAndAlert(prize, ITEM_REASON.giftGrabbed, () => this.close());
  }

  private useChance() {
    if (this.isChanceUsed) return;
    this.isChanceUsed = true;
    mgrRankHuDong.giftFinish();
  }
  /** The chance is used up, even if the player has left. */
  override dispose() {
    super.dispose();
    this.useChance();
  }
}
