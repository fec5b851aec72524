/*
 * Hands its OK and close buttons to a ShareButton, which the panel owns, and closes itself after a
 * share or a tap on close. Those callbacks and the panel's own OK handler all end in the same
 * close().
 */
import { ShareButton } from '../../../services/share/ShareButton';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';

const SHARE_SLOT = 6;

const NODES = {
  cc_buttonOk: 'UIButton',
  cc_buttonClose: 'UIButton',
  cc_shareLayout: 'Sprite',
} as const;

/** Tells the player that her look is in the like contest. */
export class PanelJoinSuc extends withNodes(PanelBase3D, NODES) {
  override buildUi() {
    const close = () => this.close();
    this.own(
      new ShareButton({
        shareNode: this.shareLayout,
        copIdx: SHARE_SLOT,
        buttonOK: this.buttonOk.node,
        buttonClose: this.buttonClose.node,
        onClickClose: close,
        onShared: close,
        panel: this,
      }),
    );
  }
  on_click_buttonOk() {
    this.close();
  }
}
