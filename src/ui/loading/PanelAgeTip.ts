import { registry } from '../../core/registry';
import { PanelBase } from '../base/PanelBase';
import { withNodes } from '../base/withNodes';
import { showAgeNotice } from './showAgeNotice';

const NODES = {
  cc_descLabel: 'Label',
  cc_badge: 'Sprite',
  cc_buttonYes: 'UIButton',
} as const;

/** Tells for which ages the game is made. The channel may have its own text. No way leads here yet. */
export class PanelAgeTip extends withNodes(PanelBase, NODES) {
  override buildUi() {
    const text = registry.mgrSdk.getBaseChannelInfo()?.ageLevelInfo;
    if (text) showAgeNotice(this.descLabel, this.badge, text);
  }
  on_click_buttonYes() {
    this.close();
  }
}
