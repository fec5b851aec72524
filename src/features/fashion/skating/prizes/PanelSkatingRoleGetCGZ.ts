/*
 * Shows the collected chips of one role and offers ways to get the rest: diamonds, an ad, or a
 * jump to the contract panel. The chip count lives in mgrCollect and is read anew at each redraw,
 * so no copy is kept here. The purchase and the ad both end in unlockOnce, which gives a chip,
 * reports it and redraws with hasNew set. That flag and context.bAd decide which buttons appear.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { registry } from '../../../../core/registry';
import { ROLEIDX_NAME_MAP } from '../../../../data/constants/collectIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { mgrJumpPanel } from '../../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { JUMP_PANEL } from '../../../../tables/codes';
import { CURRENCY } from '../../../../tables/items';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../../ui/base/withNodes';
import { playGlow } from '../../../../ui/effects/loops';
import { showUpTo } from '../../../../ui/helper/showUpTo';

const ROLE = ROLEIDX_NAME_MAP.CGZ;
const PRICE = 100;
const AD_POINT = 'get_changongzhu_chip';
/** The statistics event before that of the first chip. */
const GOT = 47005;

const NODES = {
  ...numbered('cc_spriteChip', [1, 2, 3, 4], 'Sprite'),
  cc_buttonAdd: 'UIButton',
  cc_buttonAddAd: 'UIButton',
  cc_buttonGo: 'UIButton',
  cc_buttonSure: 'UIButton',
  cc_buttonUnlock: 'UIButton',
} as const;

/** The chips of 蝉公主, who chases skaters. A player who has all four can call her. No way leads here yet. */
export class PanelSkatingRoleGetCGZ extends withNodes(PanelBase<PanelContexts['PanelSkatingRoleGetCGZ']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;
  private readonly ad = this.own(new AskedAd(AD_POINT, () => this.unlockOnce(1)));

  private get count() {
    return registry.mgrCollect.getRoleCurrentAndNeedChipCount(ROLE)[0];
  }
  override buildUi() {
    this.refreshUi(false);
  }
  private refreshUi(hasNew: boolean) {
    const { count } = this;
    const chips = [this.spriteChip1, this.spriteChip2, this.spriteChip3, this.spriteChip4];
    showUpTo(chips, count);
    // The count already includes the new chip, so the glow lands on the last one: with a count of
    // 3 that is chips[2].
    if (hasNew) playGlow(chips[count - 1]);
    this.showButtons(hasNew);
  }
  private showButtons(hasNew: boolean) {
    // With hasNew set, either buttonSure or buttonUnlock shows, depending on whether the set is
    // now full. Without it, bAd leads to the add buttons or buttonUnlock, or to none of them if
    // the contract is already with ROLE. Without both, buttonGo stands alone.
    const hasAll = !registry.mgrCollect.lacksChipsOfRole(ROLE);
    const isHers = mgrGame.contractIndex === ROLE;
    const canAdd = !hasNew && !!this.context.bAd && !hasAll && !isHers;
    this.buttonAdd.node.visible = canAdd;
    this.buttonAddAd.node.visible = canAdd && mgrAdv.offer(AD_POINT);
    this.buttonUnlock.node.visible = hasAll && (hasNew || (!!this.context.bAd && !isHers));
    this.buttonSure.node.visible = hasNew && !hasAll;
    this.buttonGo.node.visible = !hasNew && !this.context.bAd;
  }

  private unlockOnce(byAd: 0 | 1) {
    if (!registry.mgrCollect.giveChipOfRole(ROLE)) return false;
    // The count is read after the gift, so the first chip reports 47006.
    GameStatistics.statisCommonEvent(GOT + this.count, byAd);
    // The panel can be gone when an ad ends. The chip is given all the same, and just the redraw
    // is skipped.
    if (!this.isDisposed) this.refreshUi(true);
    return true;
  }
  on_click_buttonAdd() {
    // Checked before the payment, so that a full set costs no diamonds.
    if (!registry.mgrCollect.lacksChipsOfRole(ROLE)) return;
    if (mgrAlert.pay(CURRENCY.diamond, PRICE)) this.unlockOnce(0);
  }
  on_click_buttonAddAd() {
    this.ad.play();
  }
  on_click_buttonGo() {
    mgrJumpPanel.jumpTo(JUMP_PANEL.CHAN_GONG_ZHU_CONTRACT);
  }
  on_click_buttonUnlock() {
    this.on_click_buttonGo();
  }
  on_click_buttonSure() {
    this.closeWith(this.context.fOnClose);
  }
  override on_click_buttonClose() {
    this.on_click_buttonSure();
  }
}
