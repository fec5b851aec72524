import { MsgHandler } from '../../core/MsgHandler';
import { type PointerInput, type Sprite, type Sprite3D, stage } from '../../platform';

/** A drag of so many pixels turns the node once round. */
const TURN = 260;
/** A pointer that moves less than this from one event to the next only trembles. */
const SMALLEST_STEP = 2;

/**
 * Handles 3D models with the pointer: a drag turns `rotNode`, with Ctrl it moves `moveNode` over the screen, and with Alt
 * nearer or farther. The models stand in `rotNode`, which stands in `moveNode`.
 */
export class NodeOperate extends MsgHandler {
  private _enable = true;
  private destroyed = false;
  private bTouched = false;
  private touchX = 0;
  private touchY = 0;
  /** Whether the press has become a turn. */
  private bRot = false;
  private rot = 0;
  private isCtrl = false;
  private isAlt = false;

  constructor(
    touchArea: Sprite,
    private readonly moveNode: Sprite3D,
    private readonly rotNode: Sprite3D,
    /** Metres in the scene for a pixel on the screen. */
    private readonly screenToWorldRate = 0.002,
  ) {
    super();
    touchArea.on('mousedown', this, this.onPress);
    this.registerListeners({
      SYS_KEY_DOWN: ({ ctrlKey, altKey }) => this.hold(ctrlKey, altKey),
      SYS_KEY_UP: () => this.hold(false, false),
    });
    this.startProcMsg();
  }
  private hold(isCtrl: boolean, isAlt: boolean) {
    Object.assign(this, { isCtrl, isAlt });
  }

  get enable() {
    return this._enable;
  }
  /** Switching it off also ends a drag. */
  set enable(enable: boolean) {
    if (this.destroyed) return;
    this._enable = enable;
    if (!enable) this.onRelease();
  }
  dispose() {
    this.enable = false;
    this.destroyed = true;
    this.stopProcMsg();
  }

  private onPress({ stageX, stageY }: PointerInput) {
    if (!this._enable) return;
    // The stage hears the pointer also where other nodes cover the area.
    stage.on('mousemove', this, this.onMove);
    stage.on('mouseup', this, this.onRelease);
    Object.assign(this, { bTouched: true, bRot: false, touchX: stageX, touchY: stageY });
    this.rot = this.rotNode.transform.localRotationEulerY;
  }
  private onRelease() {
    stage.offCaller(this);
    this.bTouched = false;
  }
  private onMove({ stageX, stageY }: PointerInput) {
    if (!this.bTouched || this.rotNode.destroyed) return;
    const x = stageX - this.touchX;
    const y = stageY - this.touchY;
    Object.assign(this, { touchX: stageX, touchY: stageY });
    const rate = this.screenToWorldRate;
    if (this.isCtrl) this.moveNode.transform.translate({ x: x * rate, y: -y * rate, z: 0 }, true);
    else if (this.isAlt) this.moveNode.transform.translate({ x: 0, y: 0, z: x * rate * 2 }, true);
    else this.turn(x, y);
  }
  private turn(x: number, y: number) {
    this.bRot ||= Math.hypot(x, y) > SMALLEST_STEP;
    if (!this.bRot) return;
    this.rot += (x / TURN) * 360;
    this.rotNode.transform.localRotationEulerY = this.rot % 360;
  }
}
