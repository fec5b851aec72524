/** What the slipper game keeps in the save record. */
import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

/** The pieces of one character by their numbers. Those that were never won may be missing or null. */
const pieces = () => shape.listOf(shape.nullable(shape.flag()));

export const SAVED = saveKeys({
  shoe_data: shape.fields({ pieces: pieces(), piecesRuiQiao: pieces(), piecesShaoNvQiongQu: pieces() }),
  /** The tries made so far. They bring further princesses. */
  shoe_play_count: shape.index(0),
  /** The princesses whom an ad has brought. */
  shoe_ad_unlocked_role: shape.marks(),
});
