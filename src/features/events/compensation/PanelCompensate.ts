/*
 * Offers four tasks, each paid for with a number of ads, and a last gift for all four. Progress is
 * kept in mgrCompensate as one count per task, from which a task is open, ready or taken. A
 * watched ad raises the count, and so does taking the gift, so the rows are drawn from that count
 * alone. The last gift has a saved flag of its own.
 */
import { ITEM_REASON } from '../../../contracts/ITEM_REASON';
import type { Done } from '../../../contracts/shared';
import { Logger } from '../../../core/Logger';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { CURRENCY } from '../../../tables/items';
import { PanelBase } from '../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { addUIButtonClick } from '../../../ui/helper/taps';
import { maxNumberArr, mgrCompensate, TASK_STATE, TASKS, type Task } from './mgrCompensate';

/**
 * The ad point of each task, by task number.
 */
const ADS = { 1: 'unlock_doll', 2: 'unlock_exquisite_suit', 3: 'unlock_partner', 4: 'unlock_all_dance' } as const;
/** Statistics events: the panel opens; the last gift is taken. */
const EVENT = { opened: 2800, allTaken: 2801 };
/** The last gift. */
const DIAMONDS = 666;
const COINS = 88_888;

const NODES = {
  ...numbered('cc_buttonAd', [1, 2, 3, 4], 'UIButton'),
  ...numbered('cc_labelProgress', [1, 2, 3, 4], 'Label'),
  ...numbered('cc_buttonReward', [1, 2, 3, 4], 'UIButton'),
  ...numbered('cc_labelState', [1, 2, 3, 4], 'Label'),
  cc_buttonToGo: 'UIButton',
  cc_labelToGoState: 'Label',
} as const;

/** Four gifts for watching ads, and one more for all four. */
export class PanelCompensate extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    for (const task of TASKS) {
      // The panel owns the ad, and its callback runs for this task only.
      const ad = this.own(new AskedAd(ADS[task], () => this.onAdWatched(task)));
      // While the panel is closing, a tap starts no ad.
      addUIButtonClick(this[`buttonAd${task}`].node, () => this.isClosing || ad.play());
    }
    this.refresh();
    // The callback of an ad saves the count but draws nothing; this message redraws the rows.
    this.registerMsg({ ADV_SHOW_SUC: () => this.refresh() });
    if (mgrCompensate.isCompensated) this.endLastGift();
    GameStatistics.statisCommonEvent(EVENT.opened);
  }
  private refresh() {
    for (const task of TASKS) this.refreshTask(task);
  }
  /**
   * An open task shows its ad button and progress; a ready or taken one shows the reward button
   * instead. Task 1 needs 5 ads: a count of 4 is open, 5 is ready, and 6 is taken.
   */
  private refreshTask(task: Task) {
    const state = mgrCompensate.isFinish(task);
    const isOpen = state === TASK_STATE.open;
    const reward = this[`buttonReward${task}`];
    reward.node.visible = !isOpen;
    this[`buttonAd${task}`].node.visible = isOpen;
    if (isOpen) {
      this[`labelProgress${task}`].text = `${mgrCompensate.getProgress(task)}/${maxNumberArr[task]}`;
      mgrAdv.statisVideoShowOnce(this, ADS[task]);
    }
    if (state === TASK_STATE.taken) {
      reward.interactable = false;
      reward.node.gray = true;
      this[`labelState${task}`].text = '已领取';
    }
  }
  /** The ad counts even if the player has left meanwhile. */
  private onAdWatched(task: Task) {
    Logger.log('播放视频广告成功：', ADS[task]);
    // After the last ad, one more count means that the gift was taken. So further ads are not counted.
    const isOpen = mgrCompensate.isFinish(task) === TASK_STATE.open;
    if (isOpen) mgrCompensate.saveProgress(task);
    // Reports whether this ad was counted.
    return isOpen;
  }

  on_click_buttonReward1() {
    // The panel closes only if the player goes on to choose a doll from the dialog; otherwise it
    // stays open.
    this.take(1, () => mgrCompensate.unLockDoll(() => this.close()));
  }
  on_click_buttonReward2() {
    this.take(2, () => mgrCompensate.getExquisiteSuit());
  }
  on_click_buttonReward3() {
    this.take(3, () => mgrCompensate.unLockPartner());
  }
  on_click_buttonReward4() {
    this.take(4, () => mgrCompensate.unLockAllDance());
  }
  private take(task: Task, give: Done) {
    // `give` must raise the task's count itself, as the four methods of mgrCompensate do. That
    // moves the task from ready to taken, so a second tap gives nothing.
    if (mgrCompensate.isFinish(task) === TASK_STATE.ready) give();
    this.refresh();
  }

  on_click_buttonToGo() {
    // A ready task is enough here: its own gift needn't have been taken yet.
    if (!mgrCompensate.isCanReward()) return mgrAlert.alertDialog('你还没有完成所有进度哦~');
    mgrCompensate.compensateFinish();
    // isCanReward stays true after the last gift, so it is the disabled button that stops another
    // tap from giving it again.
    this.endLastGift();
    models.mItem.addItem(CURRENCY.diamond, DIAMONDS, ITEM_REASON.compensation);
    models.mItem.addItem(CURRENCY.coin, COINS, ITEM_REASON.compensation);
    mgrAlert.alertDialog('恭喜你获得所有奖励');
    GameStatistics.statisCommonEvent(EVENT.allTaken);
  }
  private endLastGift() {
    this.buttonToGo.interactable = false;
    this.buttonToGo.node.gray = true;
    this.labelToGoState.text = '已领取';
  }
}
