import type { ContextOf } from '../../../contracts/panels';
import { registry } from '../../../core/registry';
import { mgrVideoRecorder } from '../mgrVideoRecorder';
import { VideoRankPanel } from './VideoRankPanel';

/** The rules of the video ranking, and the way to what can be recorded. */
export class PanelVideoRankTips extends VideoRankPanel<ContextOf<'PanelVideoRankTips'> | undefined> {
  override resourceName = 'res/ui/PanelVideoRankTips.json';
  override _exportNodeInfo = {
    cc_mask: 'Sprite',
    cc_bg: 'Box',
    cc_buttonClose: 'UIButton',
    cc_buttonShare: 'UIButton',
  };
  protected readonly event = 7602;

  on_click_buttonShare() {
    mgrVideoRecorder.stopRecordGameVideo();
    this.count(1);
    this.context?.fOnClick?.();
    registry.mgrAlert.openPanelLoading('PanelHotActivity');
    this.close();
  }
}
