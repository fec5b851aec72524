import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { JUMP_PANEL } from '../../../tables/codes';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';

const NODES = { cc_buttonToGo: 'UIButton' } as const;

/** A notice that somebody is locked up, with a button to the queen's class. No way leads here yet. */
export class PanelClassQueenLock extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  on_click_buttonToGo() {
    this.closeWith(() => mgrJumpPanel.jumpTo(JUMP_PANEL.CLASS_QUEEN));
  }
}
