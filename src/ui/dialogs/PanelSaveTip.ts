import type { ContextOf } from '../../contracts/panels';
import { PanelBase } from '../base/PanelBase';

/** Says that something is being saved, and has it saved as soon as that can be read. */
export class PanelSaveTip extends PanelBase<ContextOf<'PanelSaveTip'> | undefined> {
  override resourceName = 'res/ui/PanelSaveTip.json';
  override panelStyle = 0 as const;
  override openAndCloseAnimEnabled = true;
  override _exportNodeInfo = { cc_mask: 'Sprite', cc_bg: 'Box' };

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
