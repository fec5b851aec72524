/** Which levels have given their chip: 1 to 11, and 21 to 29 for the chips of the endless cakes. */
import { FileRecord } from '../../../core/save/FileRecord';
import { SAVED } from '../saved';

export function isAwarded(levelIdx: number): boolean {
  return FileRecord.getData(SAVED.dairone_piece_data)[levelIdx] === true;
}
export function award(levelIdx: number) {
  const given = FileRecord.getData(SAVED.dairone_piece_data);
  const levels = Array.from({ length: Math.max(given.length, levelIdx + 1) }, (_, level) => given[level] ?? null);
  levels[levelIdx] = true;
  FileRecord.setData(SAVED.dairone_piece_data, levels);
}
