import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';

/** Shows what belongs in which bin. */
export class PanelLaJiType extends withNodes(PanelBase, {
  cc_buttonYes: 'UIButton',
}) {
  override panelStyle = PANEL_STYLE.overlay;

  on_click_buttonYes() {
    this.close();
  }
}
