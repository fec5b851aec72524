/** What the core keeps in the save record. */
import { saveKeys } from './save/keys';
import * as shape from './save/shape';

export const SAVED = saveKeys({
  /** The two switches of `mgrSound`: 1 is on, 0 is off. */
  sound: shape.fields({ musicVolume: shape.number(1), effectVolume: shape.number(1) }),
});
