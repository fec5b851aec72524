/** What the star signs keep in the save record. */
import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';
import { gift } from '../saved';

export const SAVED = saveKeys({
  /** The progress with each sign, in percent. Missing before the first start. */
  constellationProgress: shape.optional(shape.counts()),
  /** The same for each character. No screen shows it. */
  roleconstellationProgress: shape.counts(),
  /** The lucky dress, which shines on the hub. */
  constellationLuckyPartId: shape.optional(shape.text()),
  /** A paid show that the player has not seen yet. */
  sign_show_due: shape.nullable(
    shape.entry({
      sign: shape.number(),
      age: shape.number(),
      guardian: shape.nullable(shape.number()),
      chip: gift,
      gift,
    }),
  ),
});
