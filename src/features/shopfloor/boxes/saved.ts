import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

export const SAVED = saveKeys({
  /** The blind boxes that were opened today: their number, and a 1 at the place of each. It begins anew each day. */
  KEY_MANG_HE_DATA: shape.fields({
    count: shape.index(0),
    indexs: shape.listOf(shape.nullable(shape.oneOf([1]))),
    /** An ad was watched for a box that did not open, so it opens the next one. */
    isPaid: shape.flag(false),
  }),
});
