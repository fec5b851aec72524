import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addClickEvent } from '../../../ui/helper/taps';

/** Statistics event, with its values. */
const CARD = 20043;
const STEP = { opened: 0, entered: 1, closed: 2 } as const;

const NODES = {
  cc_spriteContent: 'Image',
  cc_buttonOk: 'UIButton',
  cc_buttonActiveRule: 'UIButton',
} as const;

/** The poster that leads to the prize wheel. */
export class PanelDrawPropaganda extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    GameStatistics.statisCommonEvent(CARD, STEP.opened);
    addClickEvent(this.spriteContent, () => this.on_click_buttonOk());
  }
  on_click_buttonOk() {
    this.closeWith(() => {
      GameStatistics.statisCommonEvent(CARD, STEP.entered);
      mgrAlert.openPanelLoading('PanelTurnTable');
    });
  }
  on_click_buttonActiveRule() {
    mgrAlert.openPanelLoading('PanelActiveRule');
  }
  override on_click_buttonClose() {
    GameStatistics.statisCommonEvent(CARD, STEP.closed);
    this.close();
  }
}
