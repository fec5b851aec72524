import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrManicure } from '../mgrManicure';

export const PART_AD = 'manicure_part_get';

/** The ad that gives a part of the nail shop. The player gets the part even if the list has been closed meanwhile. */
export const partAd = new AskedAd(
  PART_AD,
  ({ partId }) => !mgrManicure.isPartOwend(partId) && mgrManicure.getPart(partId),
);
