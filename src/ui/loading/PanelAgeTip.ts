import { registry } from '../../core/registry';
import type { Label } from '../../platform';
import { PanelBase } from '../base/PanelBase';

/** For whom the game is made. The channel may have a text of its own. */
export class PanelAgeTip extends PanelBase {
  override resourceName = 'res/ui/PanelAgeTip.json';
  override _exportNodeInfo = {
    cc_mask: 'Sprite',
    cc_bg: 'Box',
    cc_descLabel: 'Label',
    cc_buttonYes: 'UIButton',
  };
  declare readonly descLabel: Label;

  override buildUi() {
    const text = registry.mgrSdk.getBaseChannelInfo()?.ageLevelInfo;
    if (text) this.descLabel.text = text;
  }
  on_click_buttonYes() {
    this.close();
  }
}
