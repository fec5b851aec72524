/** What both balls keep in the save record. */
import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

const items = shape.listOf(shape.entry({ itemId: shape.text(), count: shape.number() }));
const called = shape.entry({
  partner: shape.nullable(shape.number()),
  danceId: shape.nullable(shape.text()),
  /** Which of the player's characters dances with the partner; null at the magic ball, where the partner dances alone. */
  dancer: shape.nullable(shape.number()),
  /** What the dance has given. It shows afterwards, and the chips without an ad. */
  rewards: items,
  chips: items,
});
/** Who has come to a paid circle, and for which dance. */
export type Called = shape.ValueOf<typeof called>;

export const SAVED = saveKeys({
  /** Who was called to the magic ball, and to dance with the player, and has not danced yet. */
  ball_partner_due: shape.nullable(called),
  duet_partner_due: shape.nullable(called),
});
