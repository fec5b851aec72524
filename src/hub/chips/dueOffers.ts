/**
 * Each won game offers one chip of its character. The offer is noted as soon as the game is won, and ends only when the
 * player has bought the chip or closed the box. If the page closes before that, the game's entry screen makes the offer.
 */
import type { ContractIdx } from '../../contracts/rows';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { SAVED } from '../saved';

const countDue = (role: ContractIdx) => FileRecord.getData(SAVED.chip_offers_due)[role] ?? 0;
function addDue(role: ContractIdx, count: number) {
  const due = Math.max(0, countDue(role) + count);
  FileRecord.setData(SAVED.chip_offers_due, { ...FileRecord.getData(SAVED.chip_offers_due), [role]: due });
}

/** Call this where a game is won, not where its result is shown. */
export function noteChipOffer(role: ContractIdx) {
  if (registry.mgrCollect.lacksChipsOfRole(role)) addDue(role, 1);
}
export const endChipOffer = (role: ContractIdx) => addDue(role, -1);
export const isChipOfferDue = (role: ContractIdx) => countDue(role) > 0 && registry.mgrCollect.lacksChipsOfRole(role);
