import { ANIMATION_DB_ID, MODEL_DB_ID } from '../../../data/constants/resourceIds';
import { Prop } from './Prop';

const INGOT = MODEL_DB_ID.yuanbao;
const FALLS = ANIMATION_DB_ID.yuanbao_luoxia_yuanbao_luoxia;
const CATCHES = ANIMATION_DB_ID.zjm_chunjie04_zjm_chunjie04;

/** Gold falls from above, and the doll catches it. */
export class GoldIngot extends Prop {
  play() {
    this.load(
      (loader) => {
        loader.addModelId(INGOT);
        loader.addAnimationId(CATCHES, FALLS);
      },
      () => this.fall(),
    );
  }
  private fall() {
    this.doll.playOnce(CATCHES);
    this.endWithAnimation();
    const model = this.take(INGOT);
    model.initAnimator();
    model.initPart();
    model.show();
    this.prepareClip(model, FALLS)
      ?.addTimeCallback(1, () => this.catch())
      .play();
    this.steps()
      .delay(130 / 30)
      .call(() => this.clear())
      .start();
  }
  /** Replaces the fallen ingot with a new one in the doll's hand, which the fall has not turned around. */
  private catch() {
    this.putBack(true);
    const model = this.take(INGOT, 'Guadian_chunjie');
    model.initPart();
    model.show();
  }
}
