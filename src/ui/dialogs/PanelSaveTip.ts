import type { ContextOf } from '../../contracts/panels';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { PanelBase } from '../base/PanelBase';

/**
 * Says that something is being saved. The saving starts after half a second, when the player has had time to read that.
 */
export class PanelSaveTip extends PanelBase<ContextOf<'PanelSaveTip'> | undefined> {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    this.scheduleOnce(0.5, this.save);
  }
  private save() {
    this.scheduleOnce(1, this.finish);
    this.context?.saveCallback?.();
  }
  private finish() {
    this.context?.closeCallback?.();
    this.close();
  }
}
