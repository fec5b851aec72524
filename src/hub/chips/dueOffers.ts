/**
 * After many games the player is offered one chip, after some of them only if she has won. The offer is due until she
 * has taken the chip or closed the screen that offers it. If she leaves before that, or the page closes, the offer
 * comes on the hub.
 *
 * A screen that offers a chip keeps the offer with `ShownChipOffer`, so its opener need not think of it. If the game
 * shows something else first, it calls `noteChipOffer` as soon as it is decided.
 */
import type { ContractIdx, ItemId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { countOf } from '../../core/save/marks';
import { safeParseInt } from '../../core/tools/texts';
import { PETID_NAME_MAP, ROLEIDX_NAME_MAP } from '../../data/constants/collectIds';
import { db } from '../../data/tables/db';
import { whenHome } from '../game/afterGame';
import { mgrAlert } from '../mgrAlert';
import { SAVED } from '../saved';

/** Whose chip is offered: a character, or the chip of a pet or staff. */
export type Offered = ContractIdx | ItemId;

/** The screens that offer the chips of pets and staves, and of characters who have a screen of their own. */
const BOARDS: Readonly<Partial<Record<Offered, Done>>> = {
  [ROLEIDX_NAME_MAP.AYDR]: () => mgrAlert.openUnasked('PanelDaiRongPiece'),
  pet_bear_energy: () => mgrAlert.openUnasked('PanelCollectOverPet', { petId: PETID_NAME_MAP.WYMX }),
  pet_twd_chip: () => mgrAlert.openUnasked('PanelCollectOverPet', { petId: PETID_NAME_MAP.TWD }),
  pet_dndh_chip: () => mgrAlert.openUnasked('PanelPetChipGetRewardDNDH', { bDressUpRoom: true }),
  pet_pyq_chip: () => mgrAlert.openUnasked('PanelPetChipGetPYQ', { bAd: true }),
  candy_box_chip: () => mgrAlert.openUnasked('PanelZongZiOver', {}),
  kecen_staves_chip: () => mgrAlert.openUnasked('PanelStavesKeCen', { bReward: true, isAtHome: true }),
  ygz_staves_chip: () => mgrAlert.openUnasked('PanelUnlockStaveYGZ', { isAtHome: true }),
};
/** Characters without a board are offered in a box of their game, on its next visit. */
function boardOf(offered: Offered): Done | undefined {
  const board = BOARDS[offered];
  if (board || typeof offered === 'string') return board;
  if (!db.get_role_contract_db_map()[offered]?.showFragmentNum) return undefined;
  return () => mgrAlert.openUnasked('PanelCollectOverRole', { roleIdx: offered });
}

const countDue = (offered: Offered) => countOf(SAVED.chip_offers_due, offered);
function addDue(offered: Offered, count: number) {
  FileRecord.changeData(SAVED.chip_offers_due, { [offered]: Math.max(0, countDue(offered) + count) });
  offerDueChips();
}

/** Call this where a game is decided, not where its result is shown. */
export function noteChipOffer(offered: Offered) {
  // Whoever has left several games early is asked once on the hub.
  const isNoted = boardOf(offered) !== undefined && countDue(offered) > 0;
  if (!isNoted && registry.mgrCollect.lacksChipsOf(offered)) addDue(offered, 1);
}
export const endChipOffer = (offered: Offered) => addDue(offered, -1);
export const isChipOfferDue = (offered: Offered) => countDue(offered) > 0 && registry.mgrCollect.lacksChipsOf(offered);

/** The offer on a screen that opens: `private readonly offer = this.own(new ShownChipOffer(…))`. */
export class ShownChipOffer {
  private isOpen = true;

  constructor(private readonly offered: Offered) {
    noteChipOffer(offered);
  }
  /** The player has taken the chip, or closed the screen. */
  dispose() {
    if (this.isOpen) endChipOffer(this.offered);
    this.isOpen = false;
  }
}

/** As soon as the player is on the hub, makes the offers that are still due, one after the other. */
export const offerDueChips = () => whenHome(offerNext);
function offerNext() {
  const saved = Object.keys(FileRecord.getData(SAVED.chip_offers_due));
  const offers = saved.map((key) => safeParseInt(key, key));
  offers.filter(isChipOfferDue).map(boardOf).find(Boolean)?.();
}
