import { type Camera, type Sprite, type Sprite3D, Vector3 } from '../../../platform';
import { FollowAction } from './FollowAction';

const place = new Vector3();

/** Keeps a 3D node over a 2D one, as an orthographic camera sees it. @public For nodes that follow a model. */
export class Follow3DTo2D extends FollowAction<Sprite3D, Sprite> {
  constructor(
    duration: number,
    followed: Sprite,
    private readonly camera: Camera,
    private readonly offsetX = 0,
    private readonly offsetY = 0,
  ) {
    super(duration, followed);
  }

  protected follow({ transform }: Sprite3D, followed: Sprite) {
    return () => {
      place.setTo(this.offsetX + followed.pivotX, this.offsetY + followed.pivotY, 0);
      transform.position = this.camera.screenToOrthographic(followed.localToGlobal(place), place);
    };
  }
}
