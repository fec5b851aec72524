/** What the core keeps in the save record. */
import { saveKeys } from './save/keys';
import * as shape from './save/shape';

export const SAVED = saveKeys({
  /** The volumes of `mgrSound`, from 0 to 1. The player's switches set them to 0 or 1. */
  sound: shape.fields({ musicVolume: shape.number(1), effectVolume: shape.number(1) }),
});
