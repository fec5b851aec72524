import { Script } from '../../platform';
import { mgrAdv } from '../../services/ads/mgrAdv';

/** Marks its node as the sign of an ad. */
export class AdvFlagStyle extends Script {
  protected override onStart() {
    mgrAdv.setAdFlag(this.owner);
  }
}
