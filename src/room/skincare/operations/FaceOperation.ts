import type { AnimationId, EffectId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { Timer } from '../../../core/Timer';
import { Mathf } from '../../../core/tools/Mathf';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { Sprite3D, XY, XYZ } from '../../../platform';
import { OperateBase } from '../../../render/paint/OperateBase';

/** Pixels around the tip of a tool in which it wipes off foam and water. */
const WIPE_REACH = 60;
const FACE_FADE = 0.3;

/** Seconds from the end of a step to its sparkles. */
export const SPARKLE_DELAY = 0.5;
const SPARKLES: EffectId = '104';
/** How many pixels the face is above the middle of the screen. */
const FACE_LIFT = 60;

/** What the steps of skincare share. A step needs its tool in the hand unless it says otherwise. */
export abstract class FaceOperation extends OperateBase {
  protected override onTouchDown() {
    this.checkHold();
  }

  protected faceNode(name: string): Sprite3D | null {
    return this.avatar.baseFace.findChild(name);
  }
  /** Returns the point of the stage at which a node appears. */
  protected seenAt({ transform }: Sprite3D): XY {
    return this.convertWorldToScreen(transform.position);
  }

  /** Whether the tip of the tool is over this point of the stage. */
  protected isUnderTip(point: XY) {
    return Mathf.distance(point, OperateBase.anchorPos) <= WIPE_REACH;
  }
  /** How many metres the touch misses a point of the room by. */
  protected distanceToTouch(point: XYZ) {
    return Mathf.point2line(OperateBase.rayStart, OperateBase.rayEnd, point);
  }

  /** The doll keeps this face until she is told to make another one. */
  protected holdFace(id: AnimationId) {
    this.avatar.playFaceAnim(id, FACE_FADE, true);
  }
  /** The eyes stay shut under water and towel, even after the doll has just blinked by herself. */
  protected keepEyesShut() {
    if (this.avatar.curFaceAnim !== MODEL_ANIM.FACE_BIYAN_01) this.holdFace(MODEL_ANIM.FACE_BIYAN_01);
  }
  /** A moment later, hearts burst from the face. */
  protected sparkleSoon() {
    const place = { x: _G.centerX, y: _G.centerY - FACE_LIFT };
    Timer.callLater(SPARKLE_DELAY, () => mgrAlert.playParticleEffect(SPARKLES, place, 1, 0.5), this);
  }
}
