/** What the fashion contests keep in the save record. */
import { saveKeys } from '../../core/save/keys';
import * as shape from '../../core/save/shape';

const racer = shape.entry({
  uid: shape.text(),
  name: shape.text(),
  /** The place from 1 on; -1 before the first sorting. */
  rank: shape.number(),
  /** Whole seconds. */
  time: shape.number(),
});
export type Racer = shape.ValueOf<typeof racer>;
const stageRanking = shape.entry({ stageId: shape.number(), datas: shape.listOf(racer) });
export type StageRanking = shape.ValueOf<typeof stageRanking>;

export const SAVED = saveKeys({
  /** Skating. Of the first phase: best times, suits that an ad has opened, rankings, and the rewards taken. */
  SKATING_RECODE: shape.fields({
    _stageDatas: shape.listOf(shape.entry({ stageId: shape.number(), time: shape.number() })),
    _unlockSuitIds: shape.listOf(shape.number()),
    _pvpRankDatas: shape.listOf(stageRanking),
    _stageRewardDatas: shape.listOf(shape.number()),
    /** The won runs of the second phase that were not spent, and what the third phase has gathered for a staff. */
    _passStage2ndCount: shape.index(0),
    _fanFanEnergy: shape.number(0),
  }),

  FASHION_SHOW_3_DATA: shape.fields({
    /** The shows of the new year that are left today. */
    fashionShow3Data: shape.fields({ count: shape.optional(shape.number()) }),
    /** The dances that were chosen at least once. */
    showAnimDatas: shape.marks(),
  }),

  /** The summer run: the stage to pass next, the last one passed, two levels, and the runs with the hidden egg. */
  RECORD_SUMMER_PARKOUR: shape.fields({
    _stageId: shape.index(1),
    _passedStageId: shape.index(0),
    _charmLevel: shape.index(1),
    _energyLevel: shape.index(1),
    _triggerColorEggCount: shape.index(0),
  }),
});
