import { saveKeys } from '../../core/save/keys';
import * as shape from '../../core/save/shape';

export const SAVED = saveKeys({
  /** By how many seconds this run's clock is ahead. The record goes with the run. */
  key_time_offset: shape.number(0),
});
