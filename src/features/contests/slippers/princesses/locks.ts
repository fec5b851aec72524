/** What still locks a princess: a number of tries, or an ad. */
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import type { ShoeSuitRow } from '../../../../tables/shoes';
import { mgrShoe } from '../mgrShoe';

export const triesLeft = ({ unlockNeedCount = 0 }: ShoeSuitRow) => unlockNeedCount - mgrShoe.getPlayCount();
export const hasPlayedEnough = (row: ShoeSuitRow) => triesLeft(row) <= 0;
/** When there is no ad, the princess is not locked. Each call draws again whether the ad is offered. */
export const isAdLocked = ({ id, bAd }: ShoeSuitRow) =>
  !!bAd && !mgrShoe.isUnlockedShoeRole(id) && mgrAdv.checkActive('unlock_shoe_role');
