import { mgrRes } from '../../../core/load/mgrRes';
import { Mathf } from '../../../core/tools/Mathf';
import { ANIMATION_DB_ID, MODEL_DB_ID } from '../../../data/constants/resourceIds';
import { COUPLET_PICTURES, coupletPicture } from '../../partners/actProps';
import { Prop } from './Prop';

const UNROLLS = ANIMATION_DB_ID.chunlian_chunlian;
const HOLDS_UP = ANIMATION_DB_ID.zjm_chunjie05_zjm_chunjie05;

/** The doll unrolls a pair of new-year scrolls. */
export class Couplets extends Prop {
  /**
   * Unrolls the scrolls. With `keep` the doll goes on with what she is doing, and the scrolls stay until her animation
   * ends.
   */
  play(keep: boolean, picture = Mathf.random(COUPLET_PICTURES.length)) {
    const url = coupletPicture(picture);
    this.load(
      (loader) => {
        if (!keep) loader.addAnimationId(HOLDS_UP);
        loader.addModelId(MODEL_DB_ID.chunlian);
        loader.addAnimationId(UNROLLS);
        loader.addTexture2D(url);
      },
      () => this.unroll(keep, url),
    );
  }
  private unroll(keep: boolean, url: string) {
    if (!keep) this.doll.playOnce(HOLDS_UP);
    this.endWithAnimation();
    const model = this.take(MODEL_DB_ID.chunlian, 'Guadian_chunjie');
    model.initAnimator();
    model.initPart();
    model.sharedMaterial.albedoTexture = mgrRes.tryLoadRes(url, 'texture2D');
    this.prepareClip(model, UNROLLS)?.play();
    const steps = this.steps()
      .delay(5 / 30)
      .call(() => model.show());
    if (!keep) steps.delay(4.9).call(() => this.clear());
    steps.start();
  }
}
