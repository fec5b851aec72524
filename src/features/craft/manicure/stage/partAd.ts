import type { ManicurePartId } from '../../../../contracts/rows';
import { AskedAd } from '../../../../services/ads/AskedAd';
import { mgrManicure } from '../mgrManicure';

export const PART_AD = 'manicure_part_get';

let partAd: AskedAd<typeof PART_AD> | undefined;

/**
 * Plays the ad that gives a part of the nail shop. The player gets the part even if the list has been closed meanwhile.
 */
export function getPartByAd(partId: ManicurePartId) {
  partAd ??= new AskedAd(PART_AD, (wish) => !mgrManicure.isPartOwend(wish.partId) && mgrManicure.getPart(wish.partId));
  partAd.play({ partId });
}
