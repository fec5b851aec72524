import type { PanelContexts } from '../../../contracts/panels';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { PanelDialogCat } from '../../../hub/cat/PanelDialogCat';
import { mgrAlert } from '../../../hub/mgrAlert';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { mgrBannerInt } from '../../../services/ads/mgrBannerInt';
import { CURRENCY } from '../../../tables/items';
import type { ValueOf } from '../../../tables/types';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { playBlink } from '../../../ui/effects/loops';
import { showUpTo } from '../../../ui/helper/showUpTo';
import { chipsOfRole } from '../chips';
import { mgrCollect } from '../mgrCollect';
import { ClassmatePanel } from './ClassmatePanel';

const AD = 'get_fashion_show_result_reward';
const PRICE = 150;
/** The place of this dialog in the settings for sharing, and in those for the lucky cat. */
const SHARE_SLOT = 41;
const CAT_SLOT = 41;

/** Statistics events. Those of the chips follow `opens`; their value says how the chip was paid for. */
const EVENTS = { opensAfterWin: 34009, opens: 34010, contracts: 34017 };
const PAID = { diamonds: 0, ad: 1 } as const;

const CHIPS = [1, 2, 3, 4, 5, 6] as const;
const NODES = {
  ...numbered('cc_spriteChip', CHIPS, 'Sprite'),
  cc_layoutUnlock: 'Sprite',
  cc_buttonBuyUnlock: 'UIButton',
  cc_buttonAdvUnlock: 'UIButton',
  cc_buttonContract: 'UIButton',
  cc_nodeTips: 'Sprite',
} as const;

/** The chips of 伊珂芙, which are won on the runway. After a win, the player may get one more. No way leads here yet. */
export class PanelClassRoleGetYiKeFu extends withNodes(
  ClassmatePanel<PanelContexts['PanelClassRoleGetYiKeFu']>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.overlay;
  protected override readonly role = ROLEIDX_NAME_MAP.YKF;
  private readonly ad = this.own(new AskedAd(AD, () => this.getReward(PAID.ad)));

  private get count() {
    return chipsOfRole(this.role)[0];
  }
  private get chips() {
    return CHIPS.map((chip) => this[`spriteChip${chip}`]);
  }

  override buildUi() {
    const { bReward = false, bSuccess = false } = this.context;
    const isFull = !mgrCollect.lacksChipsOfRole(this.role);
    const isReward = bReward && !isFull;
    showUpTo(this.chips, this.count);
    this.layoutUnlock.visible = isReward;
    this.buttonContract.node.visible = isFull;
    this.nodeTips.visible = !bReward && !isFull;
    if (isReward) {
      this.buttonAdvUnlock.node.visible = mgrAdv.offer(AD);
      mgrAlert.tryOpenShare(this, SHARE_SLOT, '还有人比我更适合最美女神吗？', '最美女神非我莫属！');
      PanelDialogCat.tryOpenPanel(CAT_SLOT);
    }
    GameStatistics.statisCommonEvent(bSuccess ? EVENTS.opensAfterWin : EVENTS.opens);
  }

  /** Gives one chip at most each time the panel is open. */
  private getReward(paid: ValueOf<typeof PAID>) {
    if (!mgrCollect.giveChipOfRole(this.role)) return false;
    const { count } = this;
    GameStatistics.statisCommonEvent(EVENTS.opens + count, paid);
    if (this.isDisposed) return true;
    this.layoutUnlock.visible = false;
    this.buttonContract.node.visible = !mgrCollect.lacksChipsOfRole(this.role);
    playBlink(this.chips[count - 1]);
    return true;
  }
  on_click_buttonBuyUnlock() {
    if (!mgrCollect.lacksChipsOfRole(this.role)) return;
    if (mgrAlert.pay(CURRENCY.diamond, PRICE)) this.getReward(PAID.diamonds);
  }
  on_click_buttonAdvUnlock() {
    this.ad.play();
  }
  on_click_buttonContract() {
    GameStatistics.statisCommonEvent(EVENTS.contracts);
    mgrBannerInt.pauseBanner(this.panelName);
    this.call();
  }
}
