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
  cc_spriteAdFlag: 'Sprite',
} as const;

/** Rewards a shared recording with diamonds and a part of the suit for sharing. An ad gives one more part. */
export class PanelVideoShareReward extends withNodes(PanelBase, NODES) {
  override panelLayer = PANEL_LAYER.DIALOG;
  override panelStyle = PANEL_STYLE.overlay;
  override openAndCloseAnimEnabled = true;

  /** Whether the player has collected the reward that needs no ad. */
  private bReceivedNormalAward = false;
  private readonly ad = this.own(new AskedAd(AD_POINT, () => this.giveMore()));

  override buildUi() {
    mgrAdv.setAdFlag(this.spriteAdFlag);
    this.showButtons();
  }
  /** The first part of the day must be collected; then ads may give more, as long as there are any. */
  private showButtons() {
    const { mgrGame } = registry;
    const isFirst = !this.bReceivedNormalAward && mgrGame.videoShareAwardCount < 1;
    const hasAd = !isFirst && mgrGame.lacksSharePart() && mgrAdv.offer(AD_POINT);
    this.buttonSure.node.visible = isFirst;
    this.buttonClose.node.visible = !isFirst;
    this.buttonSureAd.node.visible = hasAd;
    placeRefusal(this.buttonCancel, this.buttonSureAd, { isOffered: hasAd });
  }

  on_click_buttonSure() {
    this.giveNormalAward();
    registry.mgrGame.tryGetSharePartAward();
    this.showButtons();
  }
  /** One share gives its diamonds once, even if an ad ends while the panel is closing. */
  private giveNormalAward() {
    if (this.bReceivedNormalAward) return;
    this.bReceivedNormalAward = true;
    registry.mgrGame.tryGetShareAward();
  }
  on_click_buttonSureAd() {
    if (!this.isClosing) this.ad.play();
  }
  private giveMore() {
    this.giveNormalAward();
    registry.mgrGame.tryGetSharePartAward(true);
    this.close();
  }
  override on_click_buttonClose() {
    this.giveNormalAward();
    this.close();
  }
  on_click_buttonCancel() {
    this.on_click_buttonClose();
  }
}
