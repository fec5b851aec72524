import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrAlert } from '../../../hub/mgrAlert';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';

const NODES = {
  cc_buttonOk: 'UIButton',
} as const;

/** Shows the characters who have passed the trials before, and leads to the fire trial. */
export class PanelPowerTestPastRole extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  on_click_buttonOk() {
    mgrAlert.openInstead(this, 'PanelPowerTest');
  }
}
