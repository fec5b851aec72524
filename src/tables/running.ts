/** Running games: skating in three phases, and the summer parkour. */
import { keyed } from './shapes';
import type { LinkNumber, ModelId, Order, PartId, Percent, Picture, Range, Seconds, StatisticsId } from './types';

export type SkatingStageId = LinkNumber<'skating_stage_db'>;

/** A track of any phase. */
export interface SkatingTrackRow {
  id: number;
  stageModelId: ModelId;
  /** The speed in track units a second, usually and during a speed-up. */
  normalSpeed: number;
  quickenSpeed: number;
  quickenDuration: Seconds;
  statisticsId?: StatisticsId;
}

/** A stage of the first phase, which is skated against the clock. */
export interface SkatingStageRow extends SkatingTrackRow {
  id: SkatingStageId;
  /** The stage's caption in the list; in spite of the name it is no id. */
  stageId: string;
  stagename: string;
  /** Stage that must have been won first. */
  unlockId?: SkatingStageId;
  /** Reward for the challenge. */
  partIds: readonly PartId[];
  /** The time allowed on top of what skating without a stop takes. */
  extraTime: Seconds;
}

/** Invented competitors of a stage. */
export interface SkatingStageRankRow {
  id: number;
  stageId: SkatingStageId;
  playerCount: number;
  /** Their first times, in whole seconds. */
  initTime: Range;
  /** What each gains every day, and the best time they can reach. */
  subTime: Range;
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
  /** The outfit is only there while character 21 is under contract. */
  bcontract?: boolean;
}

export interface SkatingConfigRow {
  id: 1;
  /** Energy for the fan staff, where the online parameters set none. */
  fanFanNeedEnergy: number;
  magnetLastTime: Seconds;
  /** Parts that the makeup room does not offer. */
  skatingParts: readonly PartId[];
}

export interface SummerParkourStageRow {
  /** The id counts from 1 and is shown as the stage's number. */
  id: number;
  name: string;
  /** Segments to draw the track from: n is the model "map_summer_stage" + n in three digits. */
  stageModelIds: readonly number[];
  /** The categories of questions, of which one is drawn for a run. */
  questionCategoryPool: readonly number[];
  /** The charm that is needed to pass. */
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
  /** Share of her charm that the answer adds, or takes when below 0. */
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
  /** Share by which a butterfly gives more, 0.1 for 10 %. */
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
