import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { MODEL_DB_ID } from '../../../data/constants/resourceIds';
import { dissolveIn, dissolveOut } from './dissolve';
import { Prop } from './Prop';

const DISSOLVES = 0.5;
/** When the mirror appears and disappears, in seconds from the start of the animation. */
const SHOWS_AT = 8 / 30;
const HIDES_AT = 4.5;

/** The doll looks into a mirror that appears in her hand. */
export class HandMirror extends Prop {
  play() {
    this.load(
      (loader) => {
        loader.addModelId(MODEL_DB_ID.jingzi);
        loader.addAnimationId(MODEL_ANIM.ZJZ, MODEL_ANIM.FACE_ZJZ);
      },
      () => this.show(),
    );
  }
  private show() {
    this.doll.playAnimation(MODEL_ANIM.ZJZ);
    this.endWithAnimation();
    const model = this.take(MODEL_DB_ID.jingzi, 'Guadian_jingzi');
    model.initPaint();
    this.steps()
      .delay(SHOWS_AT)
      .call(() => dissolveIn(model, DISSOLVES))
      .delay(HIDES_AT - SHOWS_AT)
      .call(() => dissolveOut(model, DISSOLVES))
      .start();
  }
}
