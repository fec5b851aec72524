import type { PanelContexts } from '../../../contracts/panels';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';

const NODES = { cc_button1: 'UIButton', cc_button2: 'UIButton' } as const;

/** The question whom the kitten should help: the robot or the piggy bank. */
export class PanelStoryEnd extends withNodes(PanelBase<PanelContexts['PanelStoryEnd']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  on_click_button1() {
    this.closeWith(() => this.context.fOnChoose(1));
  }
  on_click_button2() {
    this.closeWith(() => this.context.fOnChoose(2));
  }
}
