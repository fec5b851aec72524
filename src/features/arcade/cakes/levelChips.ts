/** Which levels have given their chip: 1 to 11, and 21 to 29 for the chips of the endless cakes. */

import { FileRecord } from '../../../core/save/FileRecord';
import { db } from '../../../data/tables/db';
import { SAVED } from '../saved';

export function isAwarded(levelIdx: number): boolean {
  return FileRecord.getData(SAVED.dairone_piece_data)[levelIdx] === true;
}
export function award(levelIdx: number) {
  mark(levelIdx, true);
}
/** Notes that a level is won. Its chip waits on the board until the player takes it. Special levels have none. */
export function winLevel(levelIdx: number) {
  const isSpecial = db.get_doufu_level_db(levelIdx)?.gid === 1;
  if (!isSpecial && !isAwarded(levelIdx)) mark(levelIdx, false);
}
/** The first level whose chip has not been taken. */
export function levelWithChip(): number | null {
  const level = FileRecord.getData(SAVED.dairone_piece_data).indexOf(false);
  return level < 0 ? null : level;
}
function mark(levelIdx: number, isGiven: boolean) {
  const given = FileRecord.getData(SAVED.dairone_piece_data);
  const levels = Array.from({ length: Math.max(given.length, levelIdx + 1) }, (_, level) => given[level] ?? null);
  levels[levelIdx] = isGiven;
  FileRecord.setData(SAVED.dairone_piece_data, levels);
}
