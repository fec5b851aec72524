import type { Done } from '../../../../contracts/shared';
import { _G } from '../../../../core/_G';
import { OPTION, tween } from '../../../../core/motion/tween';
import { Mathf } from '../../../../core/tools/Mathf';
import type { Scene3D, XY, XYZ } from '../../../../platform';
import { createPart } from '../../../../render/models/createPart';
import type { GModel } from '../../../../render/models/GModel';

/** How many degrees the stand turns in each frame while the finger is at the edge of the screen. */
const FASTEST = 8;
/** How far the stand moves up or down, and how many pixels the finger moves for that. */
const LIFT = { height: 0.1, way: 200 };
/** The first place of the stand. */
export const HOME = { x: 0, y: 0, z: 0 };

/** The stand with the garment. It turns to follow the player's finger. */
export class Stand {
  static readonly model = 'yijia';
  private readonly model = createPart(Stand.model);

  constructor(scene: Scene3D, ready: Done) {
    this.model.setParent(scene.root);
    this.model.callIfLoaded(ready);
  }
  dispose() {
    this.model.dispose();
  }

  hang(garment: GModel) {
    this.model.callIfLoaded(() => garment.setParent(this.model.getChild('yijia')));
  }
  turn(degrees: number) {
    this.model.callIfLoaded(() => {
      this.model.transform.localRotationEulerY += degrees;
    });
  }
  /** Turns the stand while the working finger is away from the middle of the screen, fastest at the edge. */
  turnUnder({ x }: XY) {
    const half = _G.canvasWidth / 2;
    const aside = (half - x) / half;
    this.turn(FASTEST * aside * Math.abs(aside));
  }
  /** Moves the stand up and down with the working finger. */
  liftUnder({ y }: XY) {
    const height = -LIFT.height * Mathf.clamp((_G.canvasHeight * 0.4 - y) / LIFT.way, -1, 1);
    this.model.callIfLoaded(() => {
      this.model.transform.localPositionY = height;
    });
  }
  /** Moves the stand to a place, and turns its front to the player. */
  moveTo({ x, y, z }: XYZ, seconds: number) {
    this.model.callIfLoaded(() => {
      const { transform } = this.model;
      const front = Math.round(transform.localRotationEulerY / 360) * 360;
      const place = { localPositionX: x, localPositionY: y, localPositionZ: z, localRotationEulerY: front };
      tween(transform, true).to(seconds, place, OPTION.SINE_OUT).start();
    });
  }
}
