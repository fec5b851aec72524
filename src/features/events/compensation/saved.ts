/** What is saved about the compensation for lost saves. */
import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

export const SAVED = saveKeys({
  /** How many ads were watched for each task. One more than its goal means that its gift was taken. */
  COMPENSATE: shape.counts(),
  /** For the version of one channel: the gifts that were taken, and the ads that were watched for them. */
  COMPENSATE_KS: shape.fields({ rewards: shape.listOf(shape.index()), adEnds: shape.listOf(shape.text()) }),
  /** Whether the last gift was taken. */
  COMPENSATE_FINISH: shape.flag(false),
});
