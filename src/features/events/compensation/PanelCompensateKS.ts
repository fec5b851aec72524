/*
 * Gives five gifts for one channel, each recorded by its number in mgrCompensate. Gifts 1, 2 and 5
 * can be taken at once, while 3 and 4 show their reward button only after an ad was watched.
 * Watched ads and taken gifts are two separate saved lists, so an ad stays paid for when the panel
 * is opened again. Every reward button goes through `take`, which checks, gives and redraws.
 */
import type { Done } from '../../../contracts/shared';
import { Logger } from '../../../core/Logger';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { CURRENCY } from '../../../tables/items';
import { PanelBase } from '../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { addUIButtonClick } from '../../../ui/helper/taps';
import { GIFT, mgrCompensate } from './mgrCompensate';

const ADS = { 3: 'video_ks_role', 4: 'video_ks_suit' } as const;
/**
 * These numbers are also the gift numbers in GIFT: row 3 is `dollsByAd`. The money gift, 5, has
 * its own button and label.
 */
const ROWS = [1, 2, 3, 4] as const;
const ROWS_WITH_AD = [3, 4] as const;
const COINS = 288_888;
const DIAMONDS = 288;

const NODES = {
  ...numbered('cc_buttonReward', ROWS, 'UIButton'),
  ...numbered('cc_labelState', ROWS, 'Label'),
  cc_buttonAd3: 'UIButton',
  cc_buttonAd4: 'UIButton',
  cc_buttonToGo: 'UIButton',
  cc_labelToGoState: 'Label',
} as const;

/** Five gifts for the players of one channel. Two of them need an ad. */
export class PanelCompensateKS extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    for (const row of ROWS_WITH_AD) {
      const point = ADS[row];
      const ad = this.own(
        new AskedAd(point, () => !mgrCompensate.isUnAdClockIds(point) && mgrCompensate.setUnAdClockIds(point)),
      );
      addUIButtonClick(this[`buttonAd${row}`].node, () => this.isClosing || ad.play());
    }
    this.refresh();
    this.registerMsg({ ADV_SHOW_SUC: () => this.refresh() });
    // Runs after the refresh, because that decides which ad buttons are visible. A row whose ad
    // was watched earlier isn't reported.
    for (const row of ROWS_WITH_AD) if (this[`buttonAd${row}`].node.visible) mgrAdv.statisVideoShow(ADS[row]);
  }
  private refresh() {
    for (const row of ROWS_WITH_AD) {
      const isWatched = mgrCompensate.isUnAdClockIds(ADS[row]);
      // The ad button stays hidden after the gift is taken too, since the watched ad remains in
      // the record.
      this[`buttonReward${row}`].node.visible = isWatched;
      this[`buttonAd${row}`].node.visible = !isWatched;
    }
    // Labels are only ever changed to "taken", as a gift that was taken never becomes free again.
    for (const row of ROWS) if (mgrCompensate.isUnclockId(row)) this[`labelState${row}`].text = '已领取';
    if (mgrCompensate.isUnclockId(GIFT.money)) this.labelToGoState.text = '已领取';
  }
  /** Each gift is given once. */
  private take(gift: number, event: number, taken: string, give: Done) {
    // The buttons stay active after a gift is taken, so this check is what keeps a gift from being
    // given twice. A repeated tap only writes `taken` to the log.
    if (mgrCompensate.isUnclockId(gift)) return Logger.log(taken);
    GameStatistics.statisCommonEvent(event);
    // `give` has to record the gift itself, or the check above would let it through again and the
    // refresh would show no change.
    give();
    this.refresh();
  }

  on_click_buttonReward1() {
    this.take(GIFT.dolls, 23002, '补偿4个娃娃已领取', () => mgrCompensate.unLockDoll_KS(() => this.close()));
  }
  on_click_buttonReward2() {
    this.take(GIFT.suits, 23003, '补偿5套套装已领取', () => mgrCompensate.getExquisiteSuit_KS());
  }
  on_click_buttonReward3() {
    this.take(GIFT.dollsByAd, 23004, '补偿3个娃娃已领取', () => mgrCompensate.unLockDoll_Ad_KS(() => this.close()));
  }
  on_click_buttonReward4() {
    this.take(GIFT.suitsByAd, 23005, '补偿2套套装已领取', () => mgrCompensate.getExquisiteSuit_Ad_KS());
  }
  on_click_buttonToGo() {
    this.take(GIFT.money, 23006, '补偿5已领取', () => {
      // The other four gifts are recorded inside mgrCompensate; this one is given here, so it must
      // be recorded here.
      mgrCompensate.setUnClock_KS(GIFT.money);
      mgrAlert.addAndAlert({ itemId: CURRENCY.coin, count: COINS });
      mgrAlert.addAndAlert({ itemId: CURRENCY.diamond, count: DIAMONDS });
    });
  }
}
