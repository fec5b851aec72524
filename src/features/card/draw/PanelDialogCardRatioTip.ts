import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { ODDS_TEXT } from './oddsText';

const NODES = { cc_descLabel: 'Label', cc_buttonYes: 'UIButton' } as const;

/** Shows the odds of each pack. */
export class PanelDialogCardRatioTip extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    this.descLabel.text = ODDS_TEXT;
  }
  on_click_buttonYes() {
    this.close();
  }
}
