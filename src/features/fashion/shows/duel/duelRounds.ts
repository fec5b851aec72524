/** What a duel asks for in its rounds, and what each side scores there. */
import type { FashionShowStageRow, OutfitUnitId } from '../../../../tables/fashion-show';

export const ROUND_NUM = 5;

export interface DuelRound {
  readonly units: readonly OutfitUnitId[];
  readonly best: OutfitUnitId;
  /** How many points each unit is worth. */
  readonly scores: readonly number[];
}

export const roundsOf = (stage: FashionShowStageRow): readonly DuelRound[] => [
  { units: stage.partIds1, best: stage.bestPartId1, scores: stage.scores1 },
  { units: stage.partIds2, best: stage.bestPartId2, scores: stage.scores2 },
  { units: stage.partIds3, best: stage.bestPartId3, scores: stage.scores3 },
  { units: stage.partIds4, best: stage.bestPartId4, scores: stage.scores4 },
  { units: stage.partIds5, best: stage.bestPartId5, scores: stage.scores5 },
];

interface DuelScore {
  readonly total: number;
  /** The points without the factors. The judges split them among themselves. */
  readonly plain: number;
  readonly rightCount: number;
}

/** Each best pick raises the factor of all later rounds. A round without a pick does not change it. */
export function scoreOf(rounds: readonly DuelRound[], picks: readonly (OutfitUnitId | null)[]): DuelScore {
  let total = 0;
  let plain = 0;
  let rightCount = 0;
  for (const [i, { units, best, scores }] of rounds.entries()) {
    const pick = picks[i];
    const value = pick ? scores[units.indexOf(pick)] : undefined;
    if (value === undefined) continue;
    plain += value;
    total += value * (rightCount + 1);
    if (pick === best) rightCount += 1;
  }
  return { total, plain, rightCount };
}
