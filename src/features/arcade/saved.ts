/** What the arcade keeps in the save record. */
import { saveKeys } from '../../core/save/keys';
import * as shape from '../../core/save/shape';

export const SAVED = saveKeys({
  /** The energy for the staff that the endless cakes free, from 0 to 800. */
  pei_zheng_energy: shape.number(0),
  /** The levels whose chip was given. Those never reached are null. */
  dairone_piece_data: shape.listOf(shape.nullable(shape.flag())),
});
