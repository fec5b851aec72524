/** The ads for a part, which several screens offer. They pay even if the screen has closed. */
import { registry } from '../../core/registry';
import { AskedAd } from '../../services/ads/AskedAd';

export const FREE_PART_POINT = 'get_suit_part_free';

export const freePartAd = new AskedAd(FREE_PART_POINT, (wish) => registry.mgrPart.giveFreePart(wish.partId));
export const trialAd = new AskedAd('try_part', (partId) => partId && registry.mgrPart.lendPart(partId));
