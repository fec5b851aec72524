/*
 * Shows a number of seconds as three separate digits and refreshes them once a second. Subclasses
 * supply `remaining`, which is read anew at each refresh; at zero or below the panel closes.
 */
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';

/** Statistics event: the player has looked at the countdown. */
const READ = 20310;

const NODES = {
  cc_labelDesc: 'Label',
  cc_labelHundred: 'Label',
  cc_labelDecade: 'Label',
  cc_labelUnit: 'Label',
  cc_buttonSure: 'UIButton',
} as const;

/** Counts down to the next quest of the houses, and closes by itself. */
export abstract class EventCountdown extends withNodes(PanelBase, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  protected abstract readonly remaining: number;

  override buildUi() {
    this.refresh();
    this.schedule(1, this.refresh);
  }
  private refresh() {
    const { remaining } = this;
    if (remaining <= 0) return this.close();
    // Rounding up keeps 1 on display until the time is really over: 42.3 becomes 43, shown as 0, 4
    // and 3.
    const seconds = Math.ceil(remaining);
    this.labelHundred.text = `${Math.floor(seconds / 100)}`;
    this.labelDecade.text = `${Math.floor((seconds % 100) / 10)}`;
    this.labelUnit.text = `${seconds % 10}`;
  }
  on_click_buttonSure() {
    this.closeWith(() => GameStatistics.statisCommonEvent(READ));
  }
}
