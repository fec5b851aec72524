import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';

/** Statistics event with the button that was chosen. */
const EVENT = 39017;
const WAYS = { close: 1, stages: 2, packs: 3 };

const NODES = {
  cc_buttonStageFestival: 'UIButton',
  cc_buttonCardDraw: 'UIButton',
} as const;

interface Opener {
  /** Set when the festival's path has opened the panel, and waits behind it. */
  bCardStageFestival?: true;
}

/** Explains how lanterns are won, and leads there. */
export class PanelCardFestivalDetail extends withNodes(PanelBase<Opener | undefined>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override on_click_buttonClose() {
    GameStatistics.statisCommonEvent(EVENT, WAYS.close);
    this.close();
  }
  on_click_buttonStageFestival() {
    GameStatistics.statisCommonEvent(EVENT, WAYS.stages);
    if (this.context?.bCardStageFestival) this.close();
    else mgrAlert.openPanelLoading('PanelCardStageFestival', undefined, () => this.close());
  }
  on_click_buttonCardDraw() {
    GameStatistics.statisCommonEvent(EVENT, WAYS.packs);
    mgrAlert.openPanelLoading('PanelCardDraw', undefined, () => this.close());
  }
}
