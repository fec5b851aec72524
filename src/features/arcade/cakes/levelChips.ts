/** Which levels have given their chip: 1 to 11, and 21 to 29 for the chips of the endless cakes. */
import type { ItemInfo } from '../../../contracts/shared';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { DOUFU_DAI_RONG_UNLOCK_CONTRACT_IDX as CHARACTER } from '../../../data/constants/features';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { iconOf } from '../../../data/tables/items';
import { noteChipOffer } from '../../../hub/chips/dueOffers';
import { CURRENCY } from '../../../tables/items';
import { SAVED } from '../saved';

/** What a level gives instead of its chip if the player already has the character. */
const INSTEAD: ItemInfo = { itemId: CURRENCY.diamond, count: 20 };

export function isAwarded(levelIdx: number): boolean {
  return FileRecord.getData(SAVED.dairone_piece_data)[levelIdx] === true;
}
export function award(levelIdx: number) {
  mark(levelIdx, true);
}
/** Notes that a level is won. Its chip waits on the board until the player takes it. Special levels have none. */
export function winLevel(levelIdx: number) {
  const isSpecial = db.get_doufu_level_db(levelIdx)?.gid === 1;
  if (isSpecial || isAwarded(levelIdx)) return;
  mark(levelIdx, false);
  noteChipOffer(CHARACTER);
}
/** The first level whose chip has not been taken. */
export function levelWithChip(): number | null {
  const level = FileRecord.getData(SAVED.dairone_piece_data).indexOf(false);
  return level < 0 ? null : level;
}
/** The picture of what a level gives. */
export function prizeIcon(levelIdx: number): string {
  const needsChip = registry.mgrCollect.lacksChipsOfRole(CHARACTER);
  return needsChip ? (db.get_doufu_level_db(levelIdx)?.chip ?? '') : iconOf(INSTEAD.itemId);
}
/** Pays for the waiting chips if the player no longer needs them, and returns what she got. */
export function payForSpareChips(): ItemInfo | null {
  const levels = FileRecord.getData(SAVED.dairone_piece_data).flatMap((given, level) => (given === false ? level : []));
  if (levels.length === 0 || registry.mgrCollect.lacksChipsOfRole(CHARACTER)) return null;
  for (const level of levels) award(level);
  return models.mItem.give({ ...INSTEAD, count: INSTEAD.count * levels.length });
}
function mark(levelIdx: number, isGiven: boolean) {
  const given = FileRecord.getData(SAVED.dairone_piece_data);
  const levels = Array.from({ length: Math.max(given.length, levelIdx + 1) }, (_, level) => given[level] ?? null);
  levels[levelIdx] = isGiven;
  FileRecord.setData(SAVED.dairone_piece_data, levels);
}
