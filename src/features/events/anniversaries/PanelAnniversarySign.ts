/*
 * Lets the player pick a day by tab and take its presents: when they are due, for diamonds, or for
 * an ad. `curClickDay` is the shared state from which the list and buttons are worked out, so
 * `selectDay` sets it before it calls `refresh`. Each way of taking ends in `receive`, which
 * leaves giving and noting to `mgrAnniversary` and then redraws. In between, `countDown` keeps
 * times and buttons up to date.
 */
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { formatTime } from '../../../core/tools/dates';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { CURRENCY } from '../../../tables/items';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, numbered, withNodes } from '../../../ui/base/withNodes';
import { showUpTo } from '../../../ui/helper/showUpTo';
import { addUIButtonClick } from '../../../ui/helper/taps';
import { AnniversarySignItem } from './AnniversarySignItem';
import { ANNIVERSARY_ROLE, mgrAnniversary } from './mgrAnniversary';

const AD = 'anniversary_sign_receive';
/** What it costs in diamonds to get everything that is left of a past day. */
const PRICE = 20;

/** Statistics: the event when the panel opens, and the stage that lasts until it closes. */
const OPENS = 42010;
const STAGE = 42014;

const NODES = {
  cc_spriteFragment: 'Sprite',
  cc_buttonWait: 'UIButton',
  cc_labelWite: 'Label',
  cc_labelWiteTime: 'Label',
  cc_buttonReward: 'UIButton',
  cc_buttonReceive: 'UIButton',
  cc_buttonAdvContract: 'UIButton',
  ...numbered('cc_buttonType', [1, 2, 3], 'UIButton'),
  cc_listItem: listOf<AnniversarySignItem>(),
} as const;

/**
 * The presents of the first anniversary for time spent in the game, six for each of three days. Four of them are chips.
 * No way leads here yet.
 */
export class PanelAnniversarySign extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  private curClickDay = 1;
  /** Whether the ad is offered is decided once, when the panel opens. */
  private bAdv = false;
  /**
   * The callback uses the day it is handed, not `curClickDay`, which another tab may have changed.
   * It checks again that something is left, so a day emptied meanwhile neither gives nor redraws
   * anything.
   */
  private readonly ad = this.own(
    new AskedAd(AD, (day) => mgrAnniversary.isResidualReward(day) && this.receive(day, true)),
  );

  override buildUi() {
    // `mgrAnniversary` sends ADD_ZOU_SON_YI_CHIP when its reward screen closes, and the chips are
    // then counted anew. An unlock closes the panel only if it concerns this anniversary's
    // character.
    this.registerMsg({
      START_CONTRACT: () => this.close(),
      CONTRACT_UNLOCK: (role) => role === ANNIVERSARY_ROLE && this.close(),
      ADD_ZOU_SON_YI_CHIP: () => this.showChips(),
    });
    this.bAdv = mgrAdv.offer(AD);
    // Both callbacks are set before `selectDay(1)` below, whose `refresh` is the first to fill the
    // list.
    this.listItem.onItemCreate = () => new AnniversarySignItem();
    this.listItem.onItemChange = (item, index) => {
      const reward = this.rewards[index]!;
      item.fillData(reward, mgrAnniversary.isGetReward(this.curClickDay, reward.idx), this.curClickDay);
    };
    for (const [index, { node }] of this.dayButtons.entries()) addUIButtonClick(node, () => this.selectDay(index + 1));
    this.selectDay(1);
    this.schedule(1, this.countDown);
    GameStatistics.statisCommonEvent(OPENS);
    this.own(GameStatistics.stay(STAGE));
  }

  private get rewards() {
    return mgrAnniversary.getOnlineRewards(this.curClickDay);
  }
  private get dayButtons() {
    return [this.buttonType1, this.buttonType2, this.buttonType3];
  }
  private selectDay(day: number) {
    this.curClickDay = day;
    this.refresh(0);
  }
  /**
   * Only a change of tab passes 0, to begin at the first present. After a present is taken the
   * argument is undefined and the list decides.
   */
  private refresh(firstShown?: number) {
    this.listItem.updateList(this.rewards.length, firstShown);
    for (const [index, { node }] of this.dayButtons.entries()) {
      node.getChildByName('nodeClick')?.setVisible(index + 1 === this.curClickDay);
    }
    this.updateButtons();
    this.showChips();
  }
  private showChips() {
    showUpTo(this.spriteFragment.children, mgrAnniversary.getChipCount());
  }

  /**
   * Picks the buttons that fit the clicked day. If today is day 2 and presents are left, day 1
   * offers `buttonReceive` and day 3 `buttonWait`; day 2 offers `buttonReward` once its next
   * present is due and `buttonWait` before that. A day with nothing left shows none of them. The
   * ad button depends only on presents being left and on `bAdv`, so it can stand beside any of the
   * others.
   */
  private updateButtons() {
    const { curClickDay } = this;
    const today = mgrAnniversary.curOnlineData.dayId;
    const isLeft = mgrAnniversary.isResidualReward(curClickDay);
    const isDue = curClickDay === today && mgrAnniversary.isReward();
    const isWaiting = isLeft && curClickDay >= today && !isDue;
    this.buttonReward.node.visible = isDue;
    this.buttonReceive.node.visible = isLeft && curClickDay < today;
    this.buttonWait.node.visible = isWaiting;
    this.buttonAdvContract.node.visible = isLeft && this.bAdv;
    this.labelWite.text = curClickDay === today ? '稍等一会儿' : '明日再来';
    // `getItemRewardTime` always speaks of today's next present, whichever tab is open, so the
    // time is hidden on other days.
    this.labelWiteTime.visible = isWaiting && curClickDay === today;
    this.labelWiteTime.text = formatTime(mgrAnniversary.getItemRewardTime());
  }
  /**
   * Presents fall due through play time alone, without a tap, so the buttons have to be worked out
   * again together with the items.
   */
  private countDown() {
    this.listItem.updateItems();
    this.updateButtons();
  }

  on_click_buttonReward() {
    // Without `all`, `receiveRewards` gives just what the play time has reached and refuses any
    // day but today.
    this.receive(this.curClickDay, false);
  }
  on_click_buttonReceive() {
    // Asked before the payment, so that no diamonds are spent on a day with nothing left.
    if (!mgrAnniversary.isResidualReward(this.curClickDay)) return;
    if (mgrAlert.pay(CURRENCY.diamond, PRICE)) this.receive(this.curClickDay, true);
  }
  on_click_buttonAdvContract() {
    this.ad.play(this.curClickDay);
  }
  /** The ad counts even if the panel has been closed meanwhile. */
  private receive(day: number, all: boolean) {
    // The marks are written before `refresh` reads them; otherwise the presents just taken would
    // still look untaken.
    mgrAnniversary.receiveRewards(day, all);
    if (!this.isClosing) this.refresh();
  }
  on_click_buttonWait() {
    this.closeWith(() => mgrAlert.alertText('等一等~'));
  }
}
