import type { AdPoint } from '../../contracts/ads';
import { mgrAdv } from './mgrAdv';

/** Shows the grid of a screen, which owns it: `this.own(gridAd(POINT))`. It is null where the channel shows none. */
export const gridAd = (point: AdPoint) =>
  mgrAdv.dispatchAdv(point) ? { dispose: () => mgrAdv.closeAdv(point) } : null;
