import { registry } from '../../../core/registry';
import { mgrSdk } from '../../channel/mgrSdk';
import { mgrVideoRecorder } from '../mgrVideoRecorder';
import { OFFER_STEP } from '../OFFER_STEP';
import { VideoRankPanel } from './VideoRankPanel';

/** Asks the player to share a recording, which gives a part of a limited suit. */
export class PanelVideoRankShare extends VideoRankPanel {
  protected readonly event = 7601;

  on_click_buttonShare() {
    mgrVideoRecorder.stopRecordGameVideo();
    if (!mgrVideoRecorder.canShare()) return this.sendToDance();
    mgrSdk.shareVideo();
    this.count(OFFER_STEP.pressed);
  }
  /** A player without a recording is sent to the dance, to make one. */
  private sendToDance() {
    const { mgrAlert } = registry;
    const dance = () => mgrAlert.openPanelLoading('PanelDancePreview', undefined, () => this.close());
    mgrAlert.alertDialog({ desc: '还没有可以分享的录屏哦，去神秘舞会看看吧！', confirm: dance, cancel: () => {} });
  }
}
