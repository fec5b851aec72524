import type { EffectId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { mgrSound } from '../../../core/sound/mgrSound';
import { Mathf } from '../../../core/tools/Mathf';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { mgrAlert } from '../../../hub/mgrAlert';
import { type Sprite, timer } from '../../../platform';
import { Particle } from '../../../render/models/Particle';
import type { OperateBase } from '../../../render/paint/OperateBase';
import { MARK_COUNT } from '../effects/DouYinEffect';
import type { FeiZaoEffect } from '../effects/FeiZaoEffect';
import { ShuiDiEffect } from '../effects/ShuiDiEffect';
import { FaceOperation } from './FaceOperation';

const WATER: EffectId = '101';
/** The sound of the shower starts again after this many seconds. */
const SOUND_PAUSE = 1;
/** The face is clean when this share of the foam has been rinsed off. */
const FINISH_CHECK_RATIO = 0.7;
/** Metres around the shower in which drops stay on the face. */
const DROP_REACH = 0.03;
/** The dirt fades after the rinsing in steps; each step leaves this share of the difference. */
const DIRT_STEP_MS = 100;
const DIRT_LAG = 0.05;

/** The shower rinses off foam and dirt, and leaves drops of water. */
export class OptShuiXi extends FaceOperation {
  private spots: readonly FeiZaoEffect[] = [];
  private readonly drops: ShuiDiEffect[] = [];
  private itemIcon: Sprite | null = null;
  private water: Particle | null = _G.poolManager.get(Particle, WATER);
  private readonly dirt = this.avatar.getView('mianwen_zang')?.material;
  private dirtAlpha = 1;
  private wantedDirtAlpha = 1;

  constructor(...place: ConstructorParameters<typeof OperateBase>) {
    super(...place);
    this.water?.setParent(mgrAlert.scene3dfont.root);
    timer.loop(DIRT_STEP_MS, this, this.fadeDirt);
  }
  setFeiZaoData(spots: readonly FeiZaoEffect[]) {
    this.spots = spots;
    return this;
  }
  /** The water comes out of this picture. */
  setItemIcon(itemIcon: Sprite) {
    this.itemIcon = itemIcon;
    return this;
  }
  getShuiDiEffects(): readonly ShuiDiEffect[] {
    return this.drops;
  }

  private fadeDirt() {
    this.dirtAlpha = Mathf.lerp(this.wantedDirtAlpha, this.dirtAlpha, DIRT_LAG);
    if (this.dirtAlpha < Mathf.EPSILON) {
      this.dirtAlpha = 0;
      timer.clear(this, this.fadeDirt);
    }
    if (this.dirt) this.dirt.alpha = this.dirtAlpha;
  }

  protected override onTouchDown() {
    super.onTouchDown();
    const { itemIcon, water } = this;
    if (!this.isTouched || !itemIcon) return;
    const [tipX, tipY] = this.brushDb?.anchor ?? [itemIcon.pivotX, itemIcon.pivotY];
    water?.followTarget(itemIcon, mgrAlert.camerafont, tipX - itemIcon.pivotX, tipY - itemIcon.pivotY);
    water?.play();
    this.keepEyesShut();
  }
  /** A move rinses off at most one spot, and that spot counts from the next move on. */
  protected override onTouchMove() {
    this.keepEyesShut();
    mgrSound.playSoundIfTimeout('fx_water', 'rinse', SOUND_PAUSE);
    const needed = FINISH_CHECK_RATIO * this.spots.length;
    let rinsed = 0;
    for (const spot of this.spots) {
      if (spot.isClear) rinsed += 1;
      else if (this.isUnderTip(spot.pos)) return this.rinse(spot);
      this.wantedDirtAlpha = 1 - Math.min(1, rinsed / needed);
      if (rinsed >= needed) return this.finish();
    }
  }
  private rinse(spot: FeiZaoEffect) {
    spot.clear();
    for (const name of this.testFaceNode(DROP_REACH, MARK_COUNT).reverse()) {
      const node = this.faceNode(name);
      if (!node || this.drops.some((drop) => drop.name === name)) continue;
      this.drops.push(new ShuiDiEffect(node, name, this.seenAt(node)));
    }
  }
  protected override onTouchUp() {
    this.water?.stop();
    this.water?.stopFollow();
    this.holdFace(MODEL_ANIM.FACE_IDLE01);
  }

  protected override onFinish() {
    for (const spot of this.spots) spot.clear();
    this.putWaterBack();
    this.avatar.playAnimation(MODEL_ANIM.HUFU_ZANTONG1);
    this.sparkleSoon();
  }
  private putWaterBack() {
    if (this.water) _G.poolManager.put(this.water);
    this.water = null;
  }

  override dispose() {
    timer.clearAll(this);
    this.putWaterBack();
    if (this.dirt) this.dirt.alpha = null;
    for (const drop of this.drops) drop.dispose();
    super.dispose();
  }
}
