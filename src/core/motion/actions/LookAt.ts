import { type Sprite3D, Vector3 } from '../../../platform';
import { FOLLOW_STEP, FollowAction } from './FollowAction';

const UP = new Vector3(0, 1, 0);

/** Turns a 3D node softly towards another one. */
export class LookAt extends FollowAction<Sprite3D, Sprite3D> {
  protected follow({ transform }: Sprite3D, seen: Sprite3D) {
    const { position } = transform;
    const distance = position.distance(seen.transform.position);
    /** The point that the node looks at. At first it is straight ahead. */
    const aim = position.add(transform.getForward().mul(distance));
    return () => transform.lookAt(aim.lerp(seen.transform.position, FOLLOW_STEP, aim), UP);
  }
}
