import { clearTween } from '../../../core/motion/tween';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { MODEL_DB_ID } from '../../../data/constants/resourceIds';
import { dissolveIn, dissolveOut } from './dissolve';
import { Prop } from './Prop';

const DISSOLVES = 0.5;

/** The doll looks into a mirror that appears in her hand. */
export class HandMirror extends Prop {
  play() {
    if (!this.doll.isInit) return;
    if (!this.model) {
      this.load(
        (loader) => {
          loader.addModelId(MODEL_DB_ID.jingzi);
          for (const id of [MODEL_ANIM.ZJZ, MODEL_ANIM.FACE_ZJZ]) loader.addAnimationId(id);
        },
        () => this.take(MODEL_DB_ID.jingzi, 'Guadian_jingzi').initPaint(),
      );
    }
    // The first time, the mirror still has to load.
    if (this.model) this.show();
    else this.doll.playIdle();
  }
  private show() {
    const { doll, model } = this;
    this.steps()
      .call(() => doll.playAnimation(MODEL_ANIM.ZJZ))
      .delay(8 / 30)
      .call(() => dissolveIn(model, DISSOLVES))
      .delay(4.5)
      .call(() => dissolveOut(model, DISSOLVES))
      .delay(7 / 30)
      .call(() => doll.playIdle())
      .start();
  }
  stop() {
    clearTween(this);
    this.model?.hide();
  }
}
