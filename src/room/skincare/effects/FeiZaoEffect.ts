import { _G } from '../../../core/_G';
import { clearTween, tween } from '../../../core/motion/tween';
import { Mathf } from '../../../core/tools/Mathf';
import { MODEL_DB_ID } from '../../../data/constants/resourceIds';
import type { Sprite3D, XY, XYZ } from '../../../platform';
import type { GModel } from '../../../render/models/GModel';
import { putOnFace } from './faceModels';

/** Seconds in which the foam swells, and in which it shrinks away. */
const SWELL = 0.2;

/** A spot of foam. */
export class FeiZaoEffect {
  /** Whether the spot has been rinsed off. It may still be shrinking. */
  isClear = false;
  private model: GModel | null;
  private size = 0;

  /** `pos` is the point of the stage where it was created. */
  constructor(
    anchor: Sprite3D,
    place: XYZ,
    readonly pos: Readonly<XY>,
  ) {
    this.model = putOnFace(MODEL_DB_ID.paopao, anchor);
    this.model.setPosition(place);
    this.model.setRotation(0, Mathf.random(-20, 20), Mathf.random(1, 360));
    this.model.setScale(0);
    this.resizeTo(0.1 * Mathf.random(5, 8)).start();
  }

  private resizeTo(size: number) {
    const from = this.size;
    const show = (progress: number) => {
      this.size = Mathf.lerp(from, size, progress);
      this.model?.setScale(this.size);
    };
    return tween<FeiZaoEffect>(this, true).during(SWELL, show);
  }

  clear() {
    if (this.isClear) return;
    this.isClear = true;
    this.resizeTo(0)
      .call(() => this.dispose())
      .start();
  }
  dispose() {
    clearTween(this);
    if (this.model) _G.poolManager.put(this.model);
    this.model = null;
  }
}
