/** What both balls keep in the save record. */
import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

const items = shape.listOf(shape.amount());
const called = shape.entry({
  partner: shape.nullable(shape.number()),
  danceId: shape.nullable(shape.text()),
  /**
   * Which of the player's characters dances with the partner; null at the magic ball, where the partner dances alone.
   */
  dancer: shape.nullable(shape.number()),
  /** What the dance has given. It is shown afterwards, the chips without an ad. */
  rewards: items,
  chips: items,
});
/** The partner who was called by a paid circle, and the dance. */
export type Called = shape.ValueOf<typeof called>;

export const SAVED = saveKeys({
  /** The partner who was called but has not danced yet: at the magic ball, and in dance-with-me. */
  ball_partner_due: shape.nullable(called),
  duet_partner_due: shape.nullable(called),
});
