/** What the core keeps in the save record. */
import { saveKeys } from './save/keys';
import * as shape from './save/shape';

export const SAVED = saveKeys({
  /** The volumes of `mgrSound`, from 0 to 1. The player's switches choose one of the two ends. */
  sound: shape.fields({ musicVolume: shape.number(1), effectVolume: shape.number(1) }),
});
