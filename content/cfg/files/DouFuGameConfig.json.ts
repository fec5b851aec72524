/** How fast the endless cakes come, how many points they give, and what a partner gives. */
import type { CakeSettings, PartnerRow, ScoreRow } from '../../../src/features/arcade/cakes/settings';

/**
 * The smaller number comes first; two equal numbers, as in [9, 9], leave a single value.
 */
type Range = readonly [number, number];
const score = (count: number, addScore: number, changeDelta: Range, changeSpeed: Range): ScoreRow => ({
  count,
  addScore,
  changeDelta,
  changeSpeed,
});
/** A row for players with little energy. */
const early = (count: number, addScore: number, changeDelta: Range, changeSpeed: Range): ScoreRow => ({
  ...score(count, addScore, changeDelta, changeSpeed),
  skipScorePercent: 30,
});
/**
 * Every partner gets a time of 30. The fields `failCountToAdv` and `advAddPercent` are not set
 * here; rows that need them spread the result and add them, as the last two do.
 */
const partner = (percent: number, rate: number, minCount: number, maxCount: number, statistics: number) =>
  ({ percent, rate, time: 30, minCount, maxCount, statistics }) satisfies PartnerRow;

/**
 * The rows of `scoreCfg` ascend by `count`. Up to 26 each count has a pair, with the `early` row
 * directly before the plain one; from 28 on there is a single row for all players. A new row
 * should keep this order.
 */
export default {
  peizhengFullEnergy: 800,
  unlockScore: [12, 30, 50, 70, 80, 90, 100],
  scoreCfg: [
    early(8, 1, [4, 7], [100, 100]),
    score(8, 1, [4, 7], [110, 120]),
    early(18, 2, [9, 9], [85, 95]),
    score(18, 2, [9, 9], [65, 85]),
    early(20, 2, [1, 2], [110, 120]),
    score(20, 2, [1, 2], [130, 150]),
    early(26, 2, [2, 3], [75, 90]),
    score(26, 2, [2, 3], [65, 75]),
    score(28, 3, [1, 2], [120, 130]),
    score(40, 3, [3, 4], [65, 75]),
    score(42, 4, [1, 1], [55, 65]),
    score(60, 4, [3, 6], [55, 65]),
    score(80, 5, [2, 5], [35, 55]),
  ],
  partnerCfg: [
    partner(30, 8, 1, 3, 20432),
    { ...partner(50, 6, 3, 7, 20433), failCountToAdv: 2, advAddPercent: 25 },
    { ...partner(100, 6, 3, 7, 20434), failCountToAdv: 2, advAddPercent: 30 },
  ],
} satisfies CakeSettings;
