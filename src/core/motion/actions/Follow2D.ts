import { type Sprite, Vector2, type XY } from '../../../platform';
import { IntervalAction } from '../IntervalAction';
import { ENDLESS } from '../step';

/** In every frame the follower covers this share of the remaining distance. */
export const FOLLOW_STEP = 0.1;

const goal = new Vector2();

/** Follows another node. Without a duration it continues until it is removed. */
export class Follow2D extends IntervalAction<Sprite> {
  constructor(
    duration: number,
    private readonly followed: Sprite | null,
    private readonly offset: Readonly<XY> = { x: 0, y: 0 },
  ) {
    super(duration > 0 ? duration : ENDLESS);
  }

  protected start(target: Sprite) {
    return () => {
      if (!this.followed || this.followed.destroyed) return;
      goal.x = this.offset.x;
      goal.y = this.offset.y;
      this.followed.localToGlobal(goal);
      target.parent?.globalToLocal(goal);
      target.pos(target.x + (goal.x - target.x) * FOLLOW_STEP, target.y + (goal.y - target.y) * FOLLOW_STEP);
    };
  }
}
