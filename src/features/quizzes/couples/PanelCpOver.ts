import type { PanelContexts } from '../../../contracts/panels';
import { PANEL_LAYER } from '../../../core/panel/PANEL_LAYER';
import { roleOf } from '../../../data/tables/characters';
import { mgrGame } from '../../../hub/game/mgrGame';
import { ShareButton } from '../../../services/share/ShareButton';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';

const SHARE_SLOT = 10;

const NODES = {
  cc_spriteRole: 'Sprite',
  cc_buttonOk: 'UIButton',
  cc_buttonClose: 'UIButton',
  cc_buttonFullScreenShare: 'Sprite',
  cc_shareLayout: 'Sprite',
} as const;

/** The end of a partner test: the player's character asks if this was the best partner. */
export class PanelCpOver extends withNodes(PanelBase3D<PanelContexts['PanelCpOver'] | undefined>, NODES) {
  override panelLayer = PANEL_LAYER.DIALOG;

  override buildUi() {
    if (!this.context?.resultData) return;
    const role = roleOf(mgrGame.contractIndex);
    if (role) this.spriteRole.loadImage(role.image);

    this.own(
      new ShareButton({
        shareNode: this.shareLayout,
        copIdx: SHARE_SLOT,
        onClickClose: () => this.on_click_buttonOk(),
        onShared: () => this.closeWith(this.context?.shareSucCallback),
        fullButton: this.buttonFullScreenShare,
        buttonOK: this.buttonOk.node,
        buttonClose: this.buttonClose.node,
        panel: this,
      }),
    );
  }
  on_click_buttonOk() {
    this.closeWith(this.context?.closeCallback);
  }
  override on_click_buttonClose() {
    this.on_click_buttonOk();
  }
}
