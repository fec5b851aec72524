import type { Sprite3D } from '../../../platform';
import { IntervalAction } from '../IntervalAction';
import { ENDLESS } from '../step';
import { FOLLOW_STEP } from './Follow2D';

/**
 * Follows another 3D node. Without a duration it continues until it is removed.
 * @public For models that follow another one.
 */
export class Follow3D extends IntervalAction<Sprite3D> {
  constructor(
    duration: number,
    private readonly followed: Sprite3D | null,
  ) {
    super(duration > 0 ? duration : ENDLESS);
  }

  protected start({ transform }: Sprite3D) {
    const place = transform.position;
    return () => {
      if (!this.followed || this.followed.destroyed) return;
      transform.position = place.lerp(this.followed.transform.position, FOLLOW_STEP, place);
    };
  }
}
