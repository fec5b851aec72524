import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { PanelBase } from '../../../ui/base/PanelBase';

/** What the panels of the video ranking have in common: a share of the recording ends them, whoever has started it. */
export abstract class VideoRankPanel<Context = unknown> extends PanelBase<Context> {
  override openAndCloseAnimEnabled = true;
  /** Number in the statistics: 0 shown, 1 pressed, 2 shared, 3 not shared. */
  protected abstract readonly event: number;

  override buildUi() {
    this.count(0);
    this.registerMsg({ SDK_VIDEO_SHARE_SUC: () => this.end(2), SDK_VIDEO_SHARE_FAIL: () => this.end(3) });
    this.startProcMsg();
  }
  protected count(value: number) {
    GameStatistics.statisCommonEvent(this.event, value);
  }
  private end(value: number) {
    this.count(value);
    this.close();
  }

  on_click_buttonClose() {
    this.close();
  }
  override dispose() {
    this.stopProcMsg();
    super.dispose();
  }
}
