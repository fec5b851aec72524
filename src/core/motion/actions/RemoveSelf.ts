import type { Sprite } from '../../../platform';
import { once, type Step } from '../step';

/** Removes a node from its parent, and with `cleanup` destroys it. */
export class RemoveSelf implements Step {
  readonly duration = 0;
  constructor(private readonly cleanup: boolean) {}

  /** @public For movements that lead back. */
  reverse() {
    return new RemoveSelf(this.cleanup);
  }

  begin(target: Sprite) {
    return once(() => {
      target.removeSelf();
      if (this.cleanup) target.destroy();
    });
  }
}
