import { Timer } from '../../core/Timer';
import { removeFrom } from '../../core/tools/lists';
import { type Sprite, stage, type XY } from '../../platform';
import { mgrSdk } from '../channel/mgrSdk';

/** After this time a node has reached its place. */
const SETTLE_SECONDS = 0.5;

/**
 * An anchor tells the channel where to draw one of its buttons that recommend other games. It is never removed during a
 * run.
 */
export class GameCross {
  private static readonly anchors: GameCross[] = [];

  /** Adds an anchor at the node's origin. `type` selects one of the channel's buttons. */
  static create(node: Sprite, type = 0) {
    this.anchors.push(new GameCross(node, type));
  }
  static setVisible(isVisible: boolean) {
    for (const anchor of this.anchors) anchor.setVisible(isVisible);
  }
  static isEmpty() {
    return this.anchors.length === 0;
  }

  /** The anchor's position in page pixels; null until it has been measured. */
  private place: XY | null = null;
  private isVisible = false;

  private constructor(
    node: Sprite,
    private readonly type: number,
  ) {
    Timer.callLater(SETTLE_SECONDS, () => this.measure(node));
  }

  private measure(node: Sprite) {
    if (node.destroyed) {
      // The player has left the screen too soon. It creates its anchors again when it comes back.
      removeFrom(GameCross.anchors, this);
      return;
    }
    const { x, y } = stage.toPage(node.localToGlobal({ x: 0, y: 0 }));
    this.place = { x: Math.round(x), y: Math.round(y) };
    if (this.isVisible) this.setVisible(true);
  }
  private setVisible(isVisible: boolean) {
    this.isVisible = isVisible;
    if (!isVisible) mgrSdk.closeCrossRecommend();
    else if (this.place) mgrSdk.openCrossRecommend(this.place.x, this.place.y, this.type);
  }
}
