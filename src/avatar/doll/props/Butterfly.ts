import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { MODEL_DB_ID } from '../../../data/constants/resourceIds';
import { Prop } from './Prop';

/** A butterfly comes, and the doll watches it. */
export class Butterfly extends Prop {
  play() {
    const model = this.model ?? this.take(MODEL_DB_ID.hudie);
    model.on('Exit', this, this.stop);
    model.show();
    this.doll.playAnimation(MODEL_ANIM.SHOW01, false);
    model.playAnim(MODEL_ANIM.HUDIE_SHOW, 0, false);
  }
  stop() {
    this.model?.hide();
  }
}
