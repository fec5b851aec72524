import { PanelBase } from '../base/PanelBase';
import { withNodes } from '../base/withNodes';

const NODES = { cc_btnOk: 'UIButton' } as const;

/** A notice from the makers of the game. All of its text is in the view file. No way leads here yet. */
export class PanelNotice extends withNodes(PanelBase, NODES) {
  on_click_btnOk() {
    this.close();
  }
}
