import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { showOwners } from './showOwners';

const NODES = { cc_bride: 'Image', cc_mermaid: 'Image', cc_buttonOk: 'UIButton' } as const;

/** After each quest, the two characters whose clothes can be won ask to be taken home. */
export class PanelQuestTip extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    showOwners(this);
  }
  on_click_buttonOk() {
    this.close();
  }
}
