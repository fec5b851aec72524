/** The settings of the endless mode, which have a file of their own. */
import type { StatisticsId } from '../../../tables/types';

type Range = readonly [low: number, high: number];

/** What a landing scores, and how the speed changes. */
export interface ScoreRow {
  /** The row is for towers with fewer cakes than this. */
  readonly count: number;
  readonly addScore: number;
  /** The row is for less than this percentage of the full energy. */
  readonly skipScorePercent?: number;
  /** How many cakes come between two changes of speed. */
  readonly changeDelta: Range;
  /** Percent of a cake's usual time: less is faster. */
  readonly changeSpeed: Range;
}

export interface PartnerRow {
  /** The row is for less than this percentage of the full energy. */
  readonly percent: number;
  /** A landing with the partner scores this many times more. */
  readonly rate: number;
  /** The seconds that the partner stays. */
  readonly time: number;
  /** How many cakes come before the next partner. */
  readonly minCount: number;
  readonly maxCount: number;
  readonly statistics?: StatisticsId;
  /** After this many failed runs an ad offers this many percent of the full energy. */
  readonly failCountToAdv?: number;
  readonly advAddPercent?: number;
}

export interface CakeSettings {
  readonly peizhengFullEnergy: number;
  /** Percent of the full energy at which chips come. */
  readonly unlockScore: readonly number[];
  /** The first row that fits counts, or else the last one. */
  readonly scoreCfg: readonly ScoreRow[];
  readonly partnerCfg: readonly PartnerRow[];
}

export function scoreRowOf({ scoreCfg }: CakeSettings, cakes: number, percent: number): ScoreRow {
  const fits = ({ count, skipScorePercent = Infinity }: ScoreRow) => count > cakes && skipScorePercent > percent;
  return scoreCfg.find(fits) ?? scoreCfg.at(-1)!;
}
export function partnerRowOf({ partnerCfg }: CakeSettings, percent: number): PartnerRow {
  return partnerCfg.find((row) => row.percent > percent) ?? partnerCfg.at(-1)!;
}
