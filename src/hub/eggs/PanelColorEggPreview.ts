import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { PanelBase } from '../../ui/base/PanelBase';
import { withNodes } from '../../ui/base/withNodes';
import { mgrAlert } from '../mgrAlert';

const NODES = {
  cc_buttonShoeEgg: 'UIButton',
  cc_buttonClassEgg: 'UIButton',
} as const;

/** The two walls of colour eggs: that of the glass slipper, and that of the classroom. */
export class PanelColorEggPreview extends withNodes(PanelBase, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  on_click_buttonShoeEgg() {
    mgrAlert.openPanelLoading('PanelShoeColorEggs');
  }
  on_click_buttonClassEgg() {
    mgrAlert.openPanelLoading('PanelClassColorEggs');
  }
}
