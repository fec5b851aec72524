/** Running games: skating in three phases, and the summer parkour. */
import { keyed } from './shapes';
import type { LinkNumber, ModelId, Order, PartId, Percent, Picture, Range, Seconds, StatisticsId } from './types';

export type SkatingStageId = LinkNumber<'skating_stage_db'>;

/** A track of any phase. */
export interface SkatingTrackRow {
  id: number;
  stageModelId: ModelId;
  /** The speed in track units per second, normally and during a speed-up. */
  normalSpeed: number;
  quickenSpeed: number;
  quickenDuration: Seconds;
  statisticsId?: StatisticsId;
}

/** A stage of the first phase, which is skated against the clock. */
export interface SkatingStageRow extends SkatingTrackRow {
  id: SkatingStageId;
  /** The stage's caption in the list; despite the name it is not an id. */
  stageId: string;
  stagename: string;
  /** The stage that must be won first. */
  unlockId?: SkatingStageId;
  /** Reward for the challenge. */
  partIds: readonly PartId[];
  /** The extra time on top of what skating without a stop takes. */
  extraTime: Seconds;
}

/** Invented competitors of a stage. */
export interface SkatingStageRankRow {
  id: number;
  stageId: SkatingStageId;
  playerCount: number;
  /** The competitors' first times, in whole seconds. */
  initTime: Range;
  /** How many seconds faster each competitor gets on a new day. With a number below 0 she stays as she is. */
  subTime: Range;
  /** The best time that the fastest competitor can reach. */
  minTime: Seconds;
  /** How many places of the ranking are shown. */
  showCount: number;
}

/** Outfits for the ice. Row 2 is worn first. */
export interface SkatingSuitRow {
  id: number;
  name: string;
  icon: Picture;
  partIds: readonly PartId[];
  order: Order;
  bNew?: boolean;
  bAd?: boolean;
  /** Whether the outfit is available only while character 21 is under contract. */
  bcontract?: boolean;
}

export interface SkatingConfigRow {
  id: 1;
  /** The energy for the fan staff, unless the online parameters set it. */
  fanFanNeedEnergy: number;
  magnetLastTime: Seconds;
  /** Parts that the makeup room does not offer. */
  skatingParts: readonly PartId[];
}

export interface SummerParkourStageRow {
  /** Starts at 1 and is shown as the stage's number. */
  id: number;
  name: string;
  /** Segments for the track, to draw from: n is the model "map_summer_stage" + n in three digits. */
  stageModelIds: readonly number[];
  /** The categories of questions, one of which is drawn for a run. */
  questionCategoryPool: readonly number[];
  /** The charm needed to pass. */
  needCharmNum: number;
  statisticsId?: StatisticsId;
}

/** A gate with a good and a bad answer. */
export interface SummerParkourQuestionRow {
  id: number;
  category: number;
  /** The picture on the gate. */
  titleUrl: Picture;
  /** The parts of the good answer, all of one part type. */
  rightPartIds: readonly PartId[];
  wrongPartIds: readonly PartId[];
  /** The share of the player's charm that the answer adds, or takes away if negative. */
  rightScore: Percent;
  wrongScore: Percent;
}

/** The levels of charm, counted from 1. */
export interface SummerParkourCharmLevelRow {
  level: number;
  /** The charm at the start of a run. */
  charmNum: number;
  /** The price of the next level, in coins. */
  lvUpCost: number;
}

export interface SummerParkourEnergyLevelRow {
  level: number;
  /** By how much a butterfly gives more; 0.1 means 10 %. */
  charmAddition: number;
  /** The price of the next level, in diamonds. */
  lvUpCost: number;
}

export const runningTables = {
  skating_stage_db: keyed<SkatingStageRow, SkatingStageId>(),
  skating_stage_2nd_phase_db: keyed<SkatingTrackRow, number>(),
  skating_stage_3rd_phase_db: keyed<SkatingTrackRow, number>(),
  skating_stage_rank_db: keyed<SkatingStageRankRow, number>(),
  skating_suit_db: keyed<SkatingSuitRow, number>(),
  skating_config_db: keyed<SkatingConfigRow, 1>(),
  summer_parkour_stage_db: keyed<SummerParkourStageRow, number>(),
  summer_parkour_question_db: keyed<SummerParkourQuestionRow, number>(),
  summer_parkour_charm_level_db: keyed<SummerParkourCharmLevelRow, number>('level'),
  summer_parkour_energy_level_db: keyed<SummerParkourEnergyLevelRow, number>('level'),
};
