import type { PanelContexts } from '../../../contracts/panels';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';

const NODES = { cc_buttonSure: 'UIButton' } as const;

/** Says that all floors of the palace are open, and that materials can now be merged. */
export class PanelRoleHouseMergeOpenTip extends withNodes(
  PanelBase<PanelContexts['PanelRoleHouseMergeOpenTip']>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.overlay;

  on_click_buttonSure() {
    this.closeWith(this.context.fOnSure);
  }
}
