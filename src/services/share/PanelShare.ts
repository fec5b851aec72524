import type { PanelContexts } from '../../contracts/panels';
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { db } from '../../data/tables/db';
import { PanelBase3D } from '../../ui/base/PanelBase3D';
import { withNodes } from '../../ui/base/withNodes';
import { mgrVideoRecorder } from './mgrVideoRecorder';
import { ShareButton, ShareMode } from './ShareButton';

/** The panel's index in `share_mode`, unless its opener sets another one. */
const USUAL_SLOT = 5;

const NODES = {
  cc_buttonFullScreenShare: 'Sprite',
  cc_buttonClose: 'UIButton',
  cc_descLabel: 'Label',
  cc_buttonOk: 'UIButton',
  cc_shareLayout: 'Sprite',
} as const;

/**
 * Offers to share, for screens without their own share block. `mgrAlert.offerShare` opens it, and only if there is
 * something to share.
 */
export class PanelShare extends withNodes(PanelBase3D<PanelContexts['PanelShare']>, NODES) {
  override panelLayer = PANEL_LAYER.DIALOG;

  /** Whether the channel offers anything in this slot, now or as soon as the recording has ended. */
  static hasOffer(slot = 0): boolean {
    if (_G.isGuiding) return false;
    const mode = db.cop.share_mode[slot || USUAL_SLOT];
    if (mode === ShareMode.Video) return mgrVideoRecorder.isLongEnough;
    return mode === ShareMode.Normal && (db.cop.isShareEnabled || mgrVideoRecorder.canShare());
  }

  override buildUi() {
    const { shareIdx, desc, descWithoutShare, shareSucCallback } = this.context;
    if (desc) this.descLabel.text = desc;
    this.own(
      new ShareButton({
        shareNode: this.shareLayout,
        copIdx: shareIdx || USUAL_SLOT,
        onClickClose: () => this.on_click_buttonOk(),
        onShared: () => this.answer(shareSucCallback),
        fullButton: this.buttonFullScreenShare,
        buttonOK: this.buttonOk.node,
        buttonClose: this.buttonClose.node,
        panel: this,
        labelDesc: this.descLabel,
        desc,
        descWithoutShare,
      }),
    );
  }

  on_click_buttonOk() {
    this.answer(this.context.closeCallback);
  }
  override on_click_buttonClose() {
    this.on_click_buttonOk();
  }
  /** The opener gets only one answer, even if a share succeeds after the player has left. */
  private answer(call: Done | null | undefined) {
    if (this.isClosing) return;
    call?.();
    this.close();
  }
}
