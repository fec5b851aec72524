import { IntervalAction } from '../IntervalAction';

/** In every frame the target covers this share of the remaining distance. */
export const FOLLOW_STEP = 0.1;

/** Follows a node as long as it exists. Without a duration it continues until it is removed. */
export abstract class FollowAction<
  Target extends object,
  Followed extends { readonly destroyed: boolean },
> extends IntervalAction<Target> {
  constructor(
    duration: number,
    private readonly followed: Followed,
  ) {
    super(duration > 0 ? duration : Infinity);
  }

  protected start(target: Target) {
    const { followed } = this;
    const step = this.follow(target, followed);
    return () => {
      if (!followed.destroyed) step();
    };
  }
  /** Returns what happens in every frame. */
  protected abstract follow(target: Target, followed: Followed): () => void;
}
