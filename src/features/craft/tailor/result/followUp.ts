import type { Done } from '../../../../contracts/shared';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { backToCollection } from '../../../../hub/wayBack/backToCollection';
import { mgrAdv } from '../../../../services/ads/mgrAdv';
import { DANCER, extraReward, lacksDancerChips, PART_AD } from '../extraReward';
import { mgrMakeClothMain } from '../mgrMakeClothMain';

interface Ways {
  /** Runs when the player goes on to the page of the character whose chips can be won here. */
  readonly leave: Done;
  /** Runs when the player has got a part of the suit. */
  readonly partGot: Done;
}

/** After the payment, offers what the customer has promised in the shop. */
export function offerFollowUp({ leave, partGot }: Ways) {
  switch (extraReward()) {
    case 'birdChip':
      return mgrAlert.openPanelLoading('PanelPetChipGetPYQ', { bAd: true });
    case 'dancerChip':
      return offerDancerChip(leave);
    case 'suitPart':
      return offerSuitPart(partGot);
  }
}
function offerDancerChip(leave: Done) {
  if (!lacksDancerChips()) return;
  mgrAlert.openPanelLoading('PanelCollectOverRole', {
    roleIdx: DANCER,
    fOnClick2: () => backToCollection(DANCER, { covered: leave, doJump: true }),
  });
}
function offerSuitPart(partGot: Done) {
  const itemId = mgrMakeClothMain.rewardPartId;
  // Whether the ad is offered was drawn when the customer promised the part.
  if (!itemId || !mgrAdv.getActive(PART_AD)) return;
  const itemInfo = { itemId, count: 1 };
  mgrAlert.openPanelLoading('PanelAccompanyPartAdv', {
    itemInfo,
    advName: PART_AD,
    desc: '辛苦啦，快来\n领取属于你的\n套装吧！',
    roleIdx: DANCER,
    sucCallback: () => {
      // The ad gives the part once, even if this customer's dress is shown again.
      if (mgrMakeClothMain.rewardPartId === itemId) mgrMakeClothMain.rewardPartId = null;
      mgrAlert.addAndAlert(itemInfo);
      partGot();
    },
  });
}
