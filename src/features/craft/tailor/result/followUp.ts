import type { Done } from '../../../../contracts/shared';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { backToCollection } from '../../../../hub/wayBack/backToCollection';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { DANCER, extraReward, lacksDancerChips, PART_AD, promisedPart } from '../extraReward';

/**
 * After the payment, offers what the customer has promised in the shop. `leave` runs when the player goes on to the page
 * of the character whose chips can be won here.
 */
export function offerFollowUp(leave: Done) {
  switch (extraReward()) {
    case 'birdChip':
      return mgrAlert.openPanelLoading('PanelPetChipGetPYQ', { bAd: true });
    case 'dancerChip':
      return offerDancerChip(leave);
    case 'suitPart':
      return offerSuitPart();
  }
}
function offerDancerChip(leave: Done) {
  if (!lacksDancerChips()) return;
  mgrAlert.openPanelLoading('PanelCollectOverRole', {
    roleIdx: DANCER,
    fOnClick2: () => backToCollection(DANCER, { covered: leave, doJump: true }),
  });
}
function offerSuitPart() {
  const part = promisedPart();
  // Whether the ad is offered was drawn when the customer promised the part.
  if (part && mgrAdv.getActive(PART_AD)) mgrAlert.openPanelLoading('PanelAccompanyPartAdv', part);
}
