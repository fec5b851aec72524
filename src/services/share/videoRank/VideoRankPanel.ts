import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { OFFER_STEP } from '../OFFER_STEP';

const NODES = { cc_buttonShare: 'UIButton' } as const;

/** What the panels of the video ranking share: a share of the recording closes them, whoever has started it. */
export abstract class VideoRankPanel<Context = unknown> extends withNodes(PanelBase, NODES)<Context> {
  /** The statistics event of the panel's offer. */
  protected abstract readonly event: number;

  override buildUi() {
    this.count(OFFER_STEP.shown);
    this.registerMsg({
      SDK_VIDEO_SHARE_SUC: () => this.end(OFFER_STEP.succeeded),
      SDK_VIDEO_SHARE_FAIL: () => this.end(OFFER_STEP.failed),
    });
  }
  protected count(value: number) {
    GameStatistics.statisCommonEvent(this.event, value);
  }
  private end(value: number) {
    this.count(value);
    this.close();
  }
}
