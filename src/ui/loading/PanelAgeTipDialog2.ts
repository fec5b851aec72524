import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { registry } from '../../core/registry';
import { AgeNotice } from './AgeNotice';

/** The age notice in the channel's words. It lies in front of the loading screen that opens it. */
export class PanelAgeTipDialog2 extends AgeNotice {
  override panelLayer = PANEL_LAYER.TOP;

  override buildUi() {
    this.showText(registry.mgrSdk.getBaseChannelInfo()?.ageLevelInfo ?? '');
  }
}
