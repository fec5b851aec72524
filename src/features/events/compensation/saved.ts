/** What is kept of the compensation for lost saves. */
import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

export const SAVED = saveKeys({
  /** The ads that were watched for each task. One more than its goal: its gift was taken. */
  COMPENSATE: shape.counts(),
  /** The gifts of the channel's form that were taken, and the ads that were watched for them. */
  COMPENSATE_KS: shape.fields({ rewards: shape.listOf(shape.index()), adEnds: shape.listOf(shape.text()) }),
  /** The last gift was taken. */
  COMPENSATE_FINISH: shape.flag(false),
});
