import type { PartMap } from '../../../contracts/shared';
import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

const outfit: shape.Safe<PartMap> = shape.mapOf(shape.text());

export const SAVED = saveKeys({
  /** The like contest. It is absent before the first start. */
  KEY_WGL_DATA: shape.optional(
    shape.fields({
      /** The likes that she has given since the last prize. */
      like: shape.index(0),
      /** Her popularity. */
      renqi: shape.number(15),
      /** How many prizes she has drawn. */
      awardIndex: shape.index(0),
      /** When the contest began for her. */
      lastTime: shape.past(),
      /** The look that she has entered. */
      parts: shape.nullable(outfit),
    }),
  ),
});
