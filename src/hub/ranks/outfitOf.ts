import { mgrPart } from '../../avatar/parts/mgrPart';
import { partsOf } from '../../avatar/parts/outfits';
import type { PartId } from '../../contracts/rows';
import { registry } from '../../core/registry';
import { type Board, getRankPercent } from './boards';
import { mgrRank } from './mgrRank';
import type { RankRow } from './saved';

/** The highest league and the last match of the duels, whose champions are dressed best. */
const BEST_LEAGUE = 4;
const LAST_MATCH = 8;

/**
 * What a ranked player wears. Invented players get an outfit when it is first needed; the better their place, the
 * richer the outfit.
 */
export function outfitOf(row: RankRow, board: Board): readonly PartId[] {
  if (row.selfFlag) return ownOutfit();
  if (!row.data1) {
    const percent = getRankPercent(board, row.rank);
    const league = Math.trunc(BEST_LEAGUE * percent);
    const match = Math.trunc(LAST_MATCH * percent);
    row.data1 = registry.mgrPvp.randomParts(league, match);
    mgrRank.saveRankData();
  }
  return row.data1;
}

/** What the player has entered in the like contest, or else what the doll wears. */
function ownOutfit(): PartId[] {
  const parts = partsOf(registry.mgrSzz.getMyParts() ?? mgrPart.partsWear);
  mgrPart.removeUnchoosePart(parts);
  return parts;
}
