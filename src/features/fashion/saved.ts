/** What the fashion contests keep in the save record. */
import { saveKeys } from '../../core/save/keys';
import * as shape from '../../core/save/shape';

export const SAVED = saveKeys({
  FASHION_SHOW_3_DATA: shape.fields({
    /** The free shows of the new year that are left, and when they were counted anew. */
    fashionShow3Data: shape.startingAs(shape.entry({ lastRefreshTime: shape.number(), count: shape.number() }), () => ({
      lastRefreshTime: 0,
      count: 2,
    })),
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
