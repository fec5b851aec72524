import { type Camera, type Sprite, type Sprite3D, Vector3 } from '../../../platform';
import { IntervalAction } from '../IntervalAction';
import { ENDLESS } from '../step';

const place = new Vector3();

/**
 * Keeps a 3D node over a 2D one, as an orthographic camera sees it. Without a duration it continues until it is
 * removed.
 * @public For nodes that follow a model.
 */
export class Follow3DTo2D extends IntervalAction<Sprite3D> {
  constructor(
    duration: number,
    private readonly followed: Sprite | null,
    private readonly camera: Camera,
    private readonly offsetX = 0,
    private readonly offsetY = 0,
  ) {
    super(duration > 0 ? duration : ENDLESS);
  }

  protected start({ transform }: Sprite3D) {
    return () => {
      const { followed } = this;
      if (!followed || followed.destroyed) return;
      place.setTo(this.offsetX + followed.pivotX, this.offsetY + followed.pivotY, 0);
      transform.position = this.camera.screenToOrthographic(followed.localToGlobal(place), place);
    };
  }
}
