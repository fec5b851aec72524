import type { Faces } from '../../../contracts/faces';
import { registry } from '../../../core/registry';
import { vbuttonAdBanner } from './vbuttonAdBanner';

/** The same in the look of the phone. */
export class vbuttonAdBanner1 extends vbuttonAdBanner {
  override resourceName = 'res/prefab/vbuttonAdBanner1.json';
}
vbuttonAdBanner1 satisfies Faces['vbuttonAdBanner1'];
registry.vbuttonAdBanner1 = vbuttonAdBanner1;
