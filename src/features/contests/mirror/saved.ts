import type { PartMap } from '../../../contracts/shared';
import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

const outfit: shape.Safe<PartMap> = shape.mapOf(shape.text());

export const SAVED = saveKeys({
  /** The like contest. Missing before the first start. */
  KEY_WGL_DATA: shape.optional(
    shape.fields({
      /** The likes that the player has given since the last prize. */
      like: shape.index(0),
      /** The player's popularity. */
      renqi: shape.number(15),
      /** How many prizes the player has drawn. */
      awardIndex: shape.index(0),
      /** When the contest started for this player. */
      lastTime: shape.past(),
      /** The look that the player has entered. */
      parts: shape.nullable(outfit),
    }),
  ),
});
