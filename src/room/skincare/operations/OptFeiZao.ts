import { _G } from '../../../core/_G';
import { mgrSound } from '../../../core/sound/mgrSound';
import { Mathf } from '../../../core/tools/Mathf';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import type { XYZ } from '../../../platform';
import { OperateBase } from '../../../render/paint/OperateBase';
import { FeiZaoEffect } from '../effects/FeiZaoEffect';
import { PaoPaoEffect } from '../effects/PaoPaoEffect';
import { FaceOperation } from './FaceOperation';

/** The face is soaped when it has this many spots of foam. */
const FINISH_CHECK_COUNT = 20;
/** The square of the smallest distance between two spots, in pixels. */
const EFFECT_CHECK_GAP2 = 80 ** 2;
/**
 * Metres around the middle of the face in which the soap foams. With a smaller area the last spots would hardly find
 * room.
 */
const FACE_REACH = 0.09;
const SOUND_PAUSE = 0.2;

/** Foam appears under the soap and in these directions around it, 70 to 100 pixels away. */
// biome-ignore format: a table
const DIRECTIONS = [[0, 0], [-1, 1], [-1, 0], [-1, -1], [0, 1], [0, -1], [1, 1], [1, 0], [1, -1]] as const;
const spread = () => Mathf.random(70, 100);

/** The foam lies on a dome around its anchor. The dome is flatter towards the ears. */
const DOME = { front: 0.14, side: 0.11, sideShare: 0.46 };

/** The soap spreads foam over the face. */
export class OptFeiZao extends FaceOperation {
  private readonly spots: FeiZaoEffect[] = [];
  private readonly center = this.faceNode('c_center');
  private readonly foamAnchor = this.faceNode('cc_paopao');

  constructor(...place: ConstructorParameters<typeof OperateBase>) {
    super(...place);
    this.avatar.playAnimation(MODEL_ANIM.HUFU_KAISHI, undefined, MODEL_ANIM.HUFU_IDLE);
  }
  getFeiZaoData(): readonly FeiZaoEffect[] {
    return this.spots;
  }

  /** The face is measured at each touch, because the camera is still moving in when the step starts. */
  protected override onTouchDown() {
    super.onTouchDown();
    const side = this.faceNode('face_side');
    if (!side) return;
    OperateBase.FACE_RADIUS = Math.abs(side.transform.localPositionX);
    const pixels = Math.abs(this.seenAt(side).x - _G.centerX);
    OperateBase.FACE_SCREEN_RADIUS = Math.max(OperateBase.FACE_SCREEN_RADIUS, pixels);
  }

  protected override onTouchMove() {
    const { center, foamAnchor, spots } = this;
    if (!center || !foamAnchor) return;
    PaoPaoEffect.create();
    mgrSound.playSoundIfTimeout('zlvsd_04', 'soap', SOUND_PAUSE);
    if (this.distanceToTouch(center.transform.position) > FACE_REACH) return;

    const tip = OperateBase.anchorPos;
    const middle = this.seenAt(foamAnchor);
    for (const [across, down] of DIRECTIONS) {
      const point = { x: tip.x + across * spread(), y: tip.y + down * spread() };
      if (spots.some(({ pos }) => Mathf.distanceSqr(pos, point) < EFFECT_CHECK_GAP2)) continue;
      spots.push(new FeiZaoEffect(foamAnchor, onDome(point.x - middle.x, point.y - middle.y), point));
    }
    if (spots.length >= FINISH_CHECK_COUNT) this.finish();
  }

  override dispose() {
    for (const spot of this.spots) spot.dispose();
    super.dispose();
  }
}

/** The place on the dome that appears this many pixels to the right of the anchor and below it. */
function onDome(right: number, below: number): XYZ {
  const perPixel = OperateBase.FACE_RADIUS / OperateBase.FACE_SCREEN_RADIUS;
  const x = right * perPixel;
  const y = -below * perPixel;
  const length = Math.hypot(x, y, DOME.front);
  const radius = Mathf.lerp(DOME.front, DOME.side, Math.min(1, Math.abs(x / length) / DOME.sideShare));
  const scale = radius / length;
  return { x: x * scale, y: y * scale, z: DOME.front * scale };
}
