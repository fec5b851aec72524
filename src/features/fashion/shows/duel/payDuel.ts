/** What the player gets after a duel, won or lost: a chip, a part of the queen's suit, or a small gift. */
import type { ContractIdx } from '../../../../contracts/rows';
import type { Done, ItemInfo } from '../../../../contracts/shared';
import { registry } from '../../../../core/registry';
import { ROLEIDX_NAME_MAP as ROLE, SUITID_NAME_MAP as SUIT } from '../../../../data/constants/collectIds';
import { GARMENT_DROPS } from '../../../../data/constants/garmentDrops';
import { models } from '../../../../data/models/models';
import { noteChipOffer } from '../../../../hub/chips/dueOffers';
import { noteThanks } from '../../../../hub/game/thanks';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { mgrAdv } from '../../../../services/ads/mgrAdv';

/** The drops of the runway: the queen's parts in order, the special gift, and the usual one. */
export const DUEL_DROP = { parts: GARMENT_DROPS.runway, special: '65', usual: '63' } as const;
export const PART_AD = 'get_fashion_show_result_reward';
export const SPECIAL_AD = 'get_fashion_show_special_reward';

/** The characters whose chips can be won here, the newest first. */
const WON_HERE: readonly ContractIdx[] = [ROLE.LTWJ, ROLE.GZKC, ROLE.YKF];

/** The character whose chip a duel offers now. */
function offeredRole(): ContractIdx | undefined {
  const { mgrCollect } = registry;
  const missing = WON_HERE.filter((idx) => mgrCollect.lacksChipsOfRole(idx));
  const collected = missing.find((idx) => idx === mgrCollect.getCollectRoleIdx());
  const isForSuit = mgrCollect.getCollectSuitId() === SUIT.YKF;
  return collected ?? (isForSuit ? undefined : missing[0]);
}

/**
 * Pays the duel as soon as it is decided, so that a player who leaves during the applause loses nothing. Returns what
 * shows her the pay, or makes the offer.
 */
export function payDuel(): Done {
  const roleIdx = offeredRole();
  if (roleIdx !== undefined) {
    noteChipOffer(roleIdx);
    return () => mgrAlert.openPanelLoading('PanelCollectOverRole', { roleIdx });
  }
  const [part] = models.mDrop.makeDrop(DUEL_DROP.parts, true);
  if (part && mgrAdv.checkActive(PART_AD)) return offerPart(part);
  const special = mgrAdv.checkActive(SPECIAL_AD) ? models.mDrop.makeDrop(DUEL_DROP.special, true) : [];
  if (special.length > 0) return () => offerSpecial(special);
  const [usual] = models.mDrop.makeDrop(DUEL_DROP.usual);
  if (!usual) return () => {};
  const gift = models.mItem.give(usual);
  return () => mgrAlert.alertSingleItem(gift);
}

/** The queen offers a part of her suit for an ad. */
function offerPart(itemInfo: ItemInfo): Done {
  const words = '想成为最美\n女神？那就收下\n我的赠礼吧！';
  const thanks = { itemInfo, advName: PART_AD, desc: words, roleIdx: ROLE.YKF } as const;
  noteThanks(thanks);
  return () => mgrAlert.openPanelLoading('PanelAccompanyPartAdv', thanks);
}

export function offerSpecial(dropRewards = models.mDrop.makeDrop(DUEL_DROP.special, true)) {
  if (dropRewards.length === 0) return;
  mgrAdv.statisVideoShow(SPECIAL_AD);
  mgrAlert.openPanelLoading('PanelFashionShowReward', { dropRewards });
}
