import type { Done } from '../../../../contracts/shared';
import { clearTween, OPTION, tween } from '../../../../core/motion/tween';
import type { Scene3D, XYZ } from '../../../../platform';
import type { GModel } from '../../../../render/models/GModel';
import { createPart } from '../garmentModels';

/** Degrees about the upright axis at first, so that the garment shows a little of its side. */
const FIRST_TURN = -30;

/** The stand with the garment. It turns under the player's finger. */
export class Stand {
  private readonly model = createPart('yijia');
  private turned = FIRST_TURN;

  constructor(scene: Scene3D, ready: Done) {
    this.model.setParent(scene.root);
    this.model.setName('yijia');
    this.model.callIfLoaded(ready);
  }
  dispose() {
    this.model.callIfLoaded(() => clearTween(this.model.transform));
    this.model.dispose();
  }

  hang(garment: GModel) {
    this.model.callIfLoaded(() => garment.setParent(this.model.getChild('yijia')));
  }
  turn(degrees: number) {
    this.turned += degrees;
    this.model.setRotation(0, this.turned, 0);
  }
  lift(height: number) {
    this.model.callIfLoaded(() => {
      this.model.transform.localPositionY = height;
    });
  }
  /** Moves the stand to a place, with its front to the player. */
  moveTo({ x, y, z }: XYZ, seconds: number) {
    this.model.callIfLoaded(() => {
      const { transform } = this.model;
      const front = Math.round(transform.localRotationEulerY / 360) * 360;
      const place = { localPositionX: x, localPositionY: y, localPositionZ: z, localRotationEulerY: front };
      tween(transform, true).to(seconds, place, OPTION.SINE_OUT).start();
    });
  }
}
