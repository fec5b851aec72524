import type { ItemId } from '../../../contracts/rows';
import { FileRecord } from '../../../core/save/FileRecord';
import { models } from '../../../data/models/models';
import { SAVED } from '../saved';

/**
 * Notes a ticket that was taken for a fight which has no result yet: it comes back when the player leaves, also when her
 * page closes. Null ends that.
 */
export function holdTicket(ticket: ItemId | null) {
  FileRecord.setData(SAVED.card_held_ticket, ticket);
}
export function returnHeldTicket() {
  const ticket = FileRecord.getData(SAVED.card_held_ticket);
  if (ticket === null) return;
  holdTicket(null);
  models.mItem.addItem(ticket, 1);
}
