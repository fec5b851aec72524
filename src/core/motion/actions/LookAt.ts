import { type Sprite3D, Vector3 } from '../../../platform';
import { IntervalAction } from '../IntervalAction';
import { ENDLESS } from '../step';
import { FOLLOW_STEP } from './Follow2D';

const UP = new Vector3(0, 1, 0);

/** Turns a 3D node softly towards another one. Without a duration it continues until it is removed. */
export class LookAt extends IntervalAction<Sprite3D> {
  constructor(
    duration: number,
    private readonly seen: Sprite3D | null,
  ) {
    super(duration > 0 ? duration : ENDLESS);
  }

  protected start({ transform }: Sprite3D) {
    const { position } = transform;
    const distance = this.seen ? position.distance(this.seen.transform.position) : 0;
    /** The point that the node looks at. At first it is straight ahead. */
    const aim = position.add(transform.getForward().mul(distance));
    return () => {
      if (!this.seen || this.seen.destroyed) return;
      transform.lookAt(aim.lerp(this.seen.transform.position, FOLLOW_STEP, aim), UP);
    };
  }
}
