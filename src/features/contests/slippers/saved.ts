/** What the slipper game keeps in the save record. */
import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

/** The pieces of one character, by number. Those that were never won are missing or null. */
const pieces = () => shape.listOf(shape.nullable(shape.flag()));

export const SAVED = saveKeys({
  shoe_data: shape.fields({ pieces: pieces(), piecesRuiQiao: pieces(), piecesShaoNvQiongQu: pieces() }),
  /** The number of tries so far, which brings new princesses. */
  shoe_play_count: shape.index(0),
  /** The princesses who were unlocked by an ad. */
  shoe_ad_unlocked_role: shape.marks(),
  /** Princesses who have come, but were not announced yet. */
  shoe_news: shape.listOf(shape.text()),
});
