import type { PanelContexts } from '../../contracts/panels';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { registry } from '../../core/registry';
import { PanelBase } from '../../ui/base/PanelBase';
import { withNodes } from '../../ui/base/withNodes';
import { AskedAd } from '../ads/AskedAd';
import { mgrAdv } from '../ads/mgrAdv';
import { placeRefusal } from '../ads/placeRefusal';

const AD_POINT = 'share_part';

const NODES = {
  cc_buttonClose: 'UIButton',
  cc_buttonSure: 'UIButton',
  cc_buttonCancel: 'UIButton',
  cc_buttonSureAd: 'UIButton',
} as const;

/**
 * Shows what the player has got for sharing a recording: diamonds, and once a day a part of the suit for sharing. An ad
 * gives one more part.
 */
export class PanelVideoShareReward extends withNodes(PanelBase<PanelContexts['PanelVideoShareReward']>, NODES) {
  override panelLayer = PANEL_LAYER.DIALOG;
  override panelStyle = PANEL_STYLE.overlay;

  /** The gifts that the player has not seen yet. */
  private readonly unseen = [...this.context.gifts];
  private readonly ad = this.own(new AskedAd(AD_POINT, () => this.giveMore()));

  override buildUi() {
    this.showButtons(this.context.isFirst);
  }
  /** The first part of the day must be collected; then ads may give more, as long as there are any. */
  private showButtons(isFirst: boolean) {
    const hasAd = !isFirst && registry.mgrGame.lacksSharePart() && mgrAdv.offer(AD_POINT);
    this.buttonSure.node.visible = isFirst;
    this.buttonClose.node.visible = !isFirst;
    this.buttonSureAd.node.visible = hasAd;
    placeRefusal(this.buttonCancel, this.buttonSureAd, { isOffered: hasAd });
  }
  private showGifts() {
    registry.mgrAlert.alertItems(this.unseen.splice(0));
  }

  on_click_buttonSure() {
    this.showGifts();
    this.showButtons(false);
  }
  on_click_buttonSureAd() {
    this.ad.play();
  }
  private giveMore() {
    this.showGifts();
    registry.mgrGame.tryGetSharePartAward(true);
    this.close();
  }
  override on_click_buttonClose() {
    this.showGifts();
    this.close();
  }
  on_click_buttonCancel() {
    this.on_click_buttonClose();
  }
}
