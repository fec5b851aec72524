import type { EffectId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { mgrSound } from '../../../core/sound/mgrSound';
import { Timer } from '../../../core/Timer';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { mgrAlert } from '../../../hub/mgrAlert';
import { type DouYinEffect, MARK_COUNT } from '../effects/DouYinEffect';
import { FaceOperation, SPARKLE_DELAY } from './FaceOperation';

/** Metres by which the tool may miss a mark. */
const REACH = 0.022;
/** The share of a mark that one rub takes away, and the seconds until the next rub counts. */
const RUB = 0.35;
const RUB_PAUSE = 0.2;
/** The cream can be heard again after this many seconds. */
const SOUND_PAUSE = 0.4;
const FIREWORKS: EffectId = '105';

/** The cream rubs the acne marks away. */
export class OptQuDouYin extends FaceOperation {
  private marks: readonly DouYinEffect[] = [];

  setDouYin(marks: readonly DouYinEffect[]) {
    this.marks = marks;
    return this;
  }

  protected override onTouchMove() {
    // Marks may be side by side, and one that is gone must not hide its neighbour.
    const touched = this.testFaceNode(REACH, 0, MARK_COUNT);
    const mark = this.marks.find(({ name, isClear }) => !isClear && touched.includes(name));
    if (mark && Timer.time - mark.lastTime > RUB_PAUSE) {
      mark.lastTime = Timer.time;
      mark.clear(RUB);
      mgrSound.playSoundIfTimeout('zlvsd_04', 'cream', SOUND_PAUSE);
    }
    if (this.marks.every(({ isClear }) => isClear)) this.finish();
  }

  protected override onFinish() {
    this.avatar.playAnimation(MODEL_ANIM.HUFU_WANCHENG);
    const celebrate = () => mgrAlert.playParticleEffect(FIREWORKS, _G.center, 5, 1);
    Timer.callLater(SPARKLE_DELAY, celebrate, this);
  }
}
