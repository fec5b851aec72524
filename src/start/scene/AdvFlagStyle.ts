import { registry } from '../../core/registry';
import { Script } from '../../platform';

/** Marks its node as that of an ad. */
export class AdvFlagStyle extends Script {
  protected override onStart() {
    registry.mgrAdv.setAdFlag(this.owner);
  }
}
