/**
 * After a game, a character may thank the player with a gift, for which she watches an ad. If the game first shows its
 * result, the offer is noted as soon as the game is decided. If the player leaves before she has answered, or the page
 * closes, it comes on the hub.
 */
import type { AdPoint } from '../../contracts/ads';
import type { PanelContexts } from '../../contracts/panels';
import type { ItemId } from '../../contracts/rows';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { models } from '../../data/models/models';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { mgrAlert } from '../mgrAlert';
import { SAVED } from '../saved';
import { whenHome } from './afterGame';

export type Thanks = PanelContexts['PanelAccompanyPartAdv'] & { readonly advName: AdPoint };

export function noteThanks(thanks: Thanks) {
  FileRecord.setData(SAVED.thanks_due, thanks);
  whenHome(offerThanks);
}
/** The player has answered the offer of this gift. */
export function endThanks(gift: ItemId) {
  if (FileRecord.getData(SAVED.thanks_due)?.itemInfo.itemId === gift) FileRecord.setData(SAVED.thanks_due, null);
}
/** Makes the offer that is still due, if it can be kept. */
export function offerThanks() {
  const thanks = FileRecord.getData(SAVED.thanks_due);
  if (!thanks || !mgrAdv.getActive(thanks.advName)) return;
  const { itemId } = thanks.itemInfo;
  const isNeeded = models.mItem.isMissing(itemId) || registry.mgrCollect.lacksChipsOf(itemId);
  if (isNeeded) mgrAlert.openUnasked('PanelAccompanyPartAdv', thanks);
}
