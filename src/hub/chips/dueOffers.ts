/**
 * Some games offer one chip of a character at their end, most of them only if they are won. The offer is noted as soon as
 * the game is decided, and ends only when the player has bought the chip or closed the box. If the page closes before
 * that, the game's entry screen makes the offer.
 */
import type { ContractIdx } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { mgrAlert } from '../mgrAlert';
import { SAVED } from '../saved';

const countDue = (role: ContractIdx) => FileRecord.getData(SAVED.chip_offers_due)[role] ?? 0;
function addDue(role: ContractIdx, count: number) {
  const due = Math.max(0, countDue(role) + count);
  FileRecord.setData(SAVED.chip_offers_due, { ...FileRecord.getData(SAVED.chip_offers_due), [role]: due });
}

/** Call this where a game is decided, not where its result is shown. */
export function noteChipOffer(role: ContractIdx) {
  if (registry.mgrCollect.lacksChipsOfRole(role)) addDue(role, 1);
}
export const endChipOffer = (role: ContractIdx) => addDue(role, -1);
export const isChipOfferDue = (role: ContractIdx) => countDue(role) > 0 && registry.mgrCollect.lacksChipsOfRole(role);

/**
 * Makes the offer on the character's board, for games without a box of their own. `toHer` leads a player who is
 * collecting this character on, once she has bought the chip.
 */
export function offerChip(roleIdx: ContractIdx, toHer: Done = () => {}) {
  let isOpen = true;
  const end = () => {
    if (isOpen) endChipOffer(roleIdx);
    isOpen = false;
  };
  mgrAlert.openPanelLoading('PanelCollectOverRole', { roleIdx, fOnTaken: end, fOnClick1: end, fOnClick2: toHer });
}
