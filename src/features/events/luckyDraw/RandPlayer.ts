import { Timer } from '../../../core/Timer';
import { randomOne } from '../../../core/tools/picks';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { mgrLuckDraw } from './mgrLuckDraw';

export const ROWS = 5;

const NODES = {
  cc_labelLeft: 'Label',
  cc_labelMid: 'Label',
  cc_labelRight: 'Label',
  cc_labelRewardName: 'Label',
} as const;

/** A line with news about a winner. The lines move up, and each comes in again at the bottom with other news. */
export class RandPlayer extends withNodes(ViewBase<void>, NODES) {
  /** When the lines started to move. */
  static startTime = 0;
  /** The height of a line, and how far it moves in a second. */
  static readonly deltaY = 30;
  private offset = 0;

  override onCreateComplete() {
    RandPlayer.startTime = Timer.time;
  }
  setData(row: number) {
    this.offset = RandPlayer.deltaY * row;
    this.setPosition(0, this.offset);
    this.callIfLoaded(() => this.fill());
  }
  override update() {
    const { deltaY, startTime } = RandPlayer;
    const risen = deltaY * (Timer.time - startTime);
    /** How far the line is beyond the top edge. After a pause, this can be several rounds. */
    const beyond = risen - this.offset - deltaY;
    if (beyond >= 0) {
      const round = ROWS * deltaY;
      this.offset += round * (Math.floor(beyond / round) + 1);
      this.fill();
    }
    this.y = this.offset - risen;
  }
  private fill() {
    const winner = randomOne(mgrLuckDraw.randomPlayer);
    this.labelLeft.text = '恭喜';
    this.labelMid.text = winner?.name ?? '';
    this.labelRight.text = '获得一个';
    this.labelRewardName.text = winner?.rewardName ?? '';
  }
}
