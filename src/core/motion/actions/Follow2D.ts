/*
 * Pulls a 2D node towards a point beside another node, covering a tenth of the remaining distance
 * per frame: 100 away, it moves 10, then 9.
 */
import { type Sprite, Vector2, type XY } from '../../../platform';
import { FOLLOW_STEP, FollowAction } from './FollowAction';

/**
 * Shared by all followers, because each frame refills it before use.
 */
const goal = new Vector2();

/** Follows another node, at an offset in that node's own space. */
export class Follow2D extends FollowAction<Sprite, Sprite> {
  constructor(
    duration: number,
    followed: Sprite,
    private readonly offset: Readonly<XY> = { x: 0, y: 0 },
  ) {
    super(duration, followed);
  }

  protected follow(target: Sprite, followed: Sprite) {
    return () => {
      goal.x = this.offset.x;
      goal.y = this.offset.y;
      followed.localToGlobal(goal);
      // `pos` works in the parent's space, so the global point is converted first.
      target.parent?.globalToLocal(goal);
      target.pos(target.x + (goal.x - target.x) * FOLLOW_STEP, target.y + (goal.y - target.y) * FOLLOW_STEP);
    };
  }
}
