/** What the fashion contests keep in the save record. */
import { saveKeys } from '../../core/save/keys';
import * as shape from '../../core/save/shape';

const racer = shape.entry({
  uid: shape.text(),
  name: shape.text(),
  /** The place, counted from 1; -1 before the list is first sorted. */
  rank: shape.number(),
  /** Whole seconds. */
  time: shape.number(),
});
export type Racer = shape.ValueOf<typeof racer>;
const stageRanking = shape.entry({ stageId: shape.number(), datas: shape.listOf(racer) });
export type StageRanking = shape.ValueOf<typeof stageRanking>;

export const SAVED = saveKeys({
  /**
   * Skating. For the first phase: the best times, the suits that an ad has unlocked, the rankings, and the rewards that
   * were taken.
   */
  SKATING_RECODE: shape.fields({
    _stageDatas: shape.listOf(shape.entry({ stageId: shape.number(), time: shape.number() })),
    _unlockSuitIds: shape.listOf(shape.number()),
    _pvpRankDatas: shape.listOf(stageRanking),
    _stageRewardDatas: shape.listOf(shape.number()),
    /** The won runs of the second phase that were not spent, and the energy for a staff from the third phase. */
    _passStage2ndCount: shape.index(0),
    _fanFanEnergy: shape.number(0),
    /** The fans of the last runs, until the player has turned them into energy or left them. */
    _fansDue: shape.number(0),
  }),

  FASHION_SHOW_3_DATA: shape.fields({
    /** How many new-year shows are left today. */
    fashionShow3Data: shape.fields({ count: shape.optional(shape.number()) }),
    /** The dances that the player has chosen at least once. */
    showAnimDatas: shape.marks(),
  }),

  /** The summer run: the next stage, the last one that was passed, two levels, and the runs with the hidden egg. */
  RECORD_SUMMER_PARKOUR: shape.fields({
    _stageId: shape.index(1),
    _passedStageId: shape.index(0),
    _charmLevel: shape.index(1),
    _energyLevel: shape.index(1),
    _triggerColorEggCount: shape.index(0),
  }),
});
