import { type Image, Script } from '../../platform';
import { mgrAdv } from '../../services/ads/mgrAdv';

const USUAL = 'res/ui/btns/video.png';

/** Marks its node as the sign of an ad, unless its screen has chosen another picture. */
export class AdvFlagStyle extends Script<Image> {
  protected override onStart() {
    if (this.owner.skin === USUAL) mgrAdv.setAdFlag(this.owner);
  }
}
