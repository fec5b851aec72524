import type { ContextOf } from '../../../contracts/panels';
import { registry } from '../../../core/registry';
import { mgrVideoRecorder } from '../mgrVideoRecorder';
import { OFFER_STEP } from '../OFFER_STEP';
import { VideoRankPanel } from './VideoRankPanel';

/** The rules of the video ranking, and the way to things that can be recorded. */
export class PanelVideoRankTips extends VideoRankPanel<ContextOf<'PanelVideoRankTips'> | undefined> {
  protected readonly event = 7602;

  on_click_buttonShare() {
    mgrVideoRecorder.stopRecordGameVideo();
    this.count(OFFER_STEP.pressed);
    this.context?.fOnClick?.();
    registry.mgrAlert.openPanelLoading('PanelHotActivity');
    this.close();
  }
}
