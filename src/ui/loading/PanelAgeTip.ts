import { registry } from '../../core/registry';
import { AgeNotice } from './AgeNotice';

/** The age notice with a text of its own, which the channel may replace. No way leads here yet. */
export class PanelAgeTip extends AgeNotice {
  override buildUi() {
    const text = registry.mgrSdk.getBaseChannelInfo()?.ageLevelInfo;
    if (text) this.showText(text);
  }
}
