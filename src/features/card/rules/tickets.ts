import type { ItemId } from '../../../contracts/rows';
import { FileRecord } from '../../../core/save/FileRecord';
import { models } from '../../../data/models/models';
import { SAVED } from '../saved';

/**
 * Notes a ticket that was taken for a fight without a result yet. The player gets it back when she leaves, even by
 * closing the page. Null means that none is held.
 */
export function holdTicket(ticket: ItemId | null) {
  FileRecord.setData(SAVED.card_held_ticket, ticket);
}
export function returnHeldTicket() {
  const ticket = FileRecord.getData(SAVED.card_held_ticket);
  if (ticket === null) return;
  holdTicket(null);
  models.mItem.giveBack(ticket, 1);
}
