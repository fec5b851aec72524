/** What keeps a princess away: tries that are still to be made, or an ad. */
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import type { ShoeSuitRow } from '../../../../tables/shoes';
import { mgrShoe } from '../mgrShoe';

export const triesLeft = ({ unlockNeedCount = 0 }: ShoeSuitRow) => unlockNeedCount - mgrShoe.getPlayCount();
export const hasPlayedEnough = (row: ShoeSuitRow) => triesLeft(row) <= 0;
/** While there is no ad she comes without one. Asking draws the chance of the ad anew. */
export const isAdLocked = ({ id, bAd }: ShoeSuitRow) =>
  !!bAd && !mgrShoe.isUnlockedShoeRole(id) && mgrAdv.checkActive('unlock_shoe_role');
