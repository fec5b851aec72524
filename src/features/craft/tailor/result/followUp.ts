import type { PartId } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { backToCollection } from '../../../../hub/wayBack/backToCollection';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { DANCER, lacksBirdChips, lacksDancerChips, PART_AD, type Promised, thanksWith } from '../extraReward';

/**
 * After the payment, offers what the customer has promised in the shop. `leave` runs when the player goes on to the
 * page of the character whose chips can be won here. Without it, she stays.
 */
export function offerFollowUp({ rewardPartId, extraReward }: Promised, leave?: Done) {
  if (rewardPartId) offerSuitPart(rewardPartId);
  else if (extraReward === 'birdChip' && lacksBirdChips()) {
    mgrAlert.openPanelLoading('PanelPetChipGetPYQ', { bAd: true });
  } else if (extraReward === 'dancerChip' && lacksDancerChips()) {
    const fOnClick2 = () => leave && backToCollection(DANCER, leave);
    mgrAlert.openPanelLoading('PanelCollectOverRole', { roleIdx: DANCER, fOnClick2 });
  }
}
function offerSuitPart(partId: PartId) {
  const thanks = thanksWith(partId);
  // Whether the ad is offered was drawn when the customer promised the part.
  if (thanks && mgrAdv.getActive(PART_AD)) mgrAlert.openPanelLoading('PanelAccompanyPartAdv', thanks);
}
