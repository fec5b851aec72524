import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

export const SAVED = saveKeys({
  /** The blind boxes that were opened today: how many, and a 1 at the index of each. Reset every day. */
  KEY_MANG_HE_DATA: shape.fields({
    count: shape.index(0),
    indexs: shape.listOf(shape.nullable(shape.oneOf([1]))),
    /** Whether an ad was watched for a box that did not open. It then opens the next one. */
    isPaid: shape.flag(false),
  }),
});
