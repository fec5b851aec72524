/** What is saved about the gifts for watching ads. */
import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

/** How many ads were watched for each gift. */
export const SAVED = saveKeys({
  pet_adv_count: shape.number(0),
  ningheng_adv_count: shape.number(0),
  fire_adv_count: shape.number(0),
});
