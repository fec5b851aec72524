import type { AdPoint } from '../../contracts/ads';
import { mgrAdv } from './mgrAdv';

/** Shows the grid ad of a screen. The screen must own it: `this.own(gridAd(POINT))`. Null if the channel shows none. */
export const gridAd = (point: AdPoint) =>
  mgrAdv.dispatchAdv(point) ? { dispose: () => mgrAdv.closeAdv(point) } : null;
