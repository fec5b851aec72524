import type { Sprite3D } from '../../../platform';
import { FOLLOW_STEP, FollowAction } from './FollowAction';

/** Follows another 3D node. @public For models that follow another one. */
export class Follow3D extends FollowAction<Sprite3D, Sprite3D> {
  protected follow({ transform }: Sprite3D, followed: Sprite3D) {
    const place = transform.position;
    return () => {
      transform.position = place.lerp(followed.transform.position, FOLLOW_STEP, place);
    };
  }
}
