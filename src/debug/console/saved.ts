import { saveKeys } from '../../core/save/keys';
import * as shape from '../../core/save/shape';

export const SAVED = saveKeys({
  /** How many seconds the clock of this run is ahead. The value is deleted with the save record. */
  key_time_offset: shape.number(0),
});
