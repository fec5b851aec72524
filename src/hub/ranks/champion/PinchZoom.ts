import { clearTween, OPTION, tween } from '../../../core/motion/tween';
import { Mathf } from '../../../core/tools/Mathf';
import { type Camera, type PointerInput, stage, Vector3 } from '../../../platform';

/** What the camera looks at, and where it stands at first: close to the champion, a little above. */
const CHEST = new Vector3(0.02, 1.2, 0);
const PLACE = new Vector3(0.02, 1.4, 1.37);
const TILT = -8;

/** Two fingers that move this many pixels apart enlarge the champion by her full size. */
const REACH = 600;
const SCALE = { min: 0.5, max: 2 };
/** Seconds in which the camera moves in at first, so that the player sees the whole stage before. */
const ARRIVAL = 1.6;

/** Two fingers bring the champion closer or farther away: from her face alone to her whole figure. */
export class PinchZoom {
  private _scale: number = SCALE.min;
  /** The distance between the fingers at their last move; 0 unless there are two. */
  private distance = 0;

  constructor(private readonly camera: Camera) {
    camera.transform.localRotationEuler = new Vector3(TILT, 0, 0);
    tween<PinchZoom>(this).to(ARRIVAL, { scale: 1 }, OPTION.SINE_IN_OUT).start();
    stage.on('mousemove', this, this.onMove);
    stage.on('mouseup', this, this.onRelease);
  }
  dispose() {
    clearTween(this);
    stage.offCaller(this);
  }

  get scale() {
    return this._scale;
  }
  /** How large the champion looks. The camera comes closer by the same factor. */
  set scale(scale: number) {
    this._scale = Mathf.clamp(scale, SCALE.min, SCALE.max);
    this.camera.transform.localPosition = CHEST.add(PLACE.sub(CHEST).mul(1 / this._scale));
  }

  private onMove({ touches: [one, other] }: PointerInput) {
    if (!one || !other) return this.onRelease();
    const distance = Math.hypot(one.stageX - other.stageX, one.stageY - other.stageY);
    if (this.distance) {
      clearTween(this);
      this.scale += Mathf.clamp((distance - this.distance) / REACH, -1, 1);
    }
    this.distance = distance;
  }
  private onRelease() {
    this.distance = 0;
  }
}
