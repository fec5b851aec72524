/** What the life story keeps in the save record, beside its plays and its endings. */
import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

const card = shape.entry({
  /** The ending of the life. */
  id: shape.number(),
  /** Whether the player sees this ending for the first time. */
  isNew: shape.flag(false),
});
export type LifeCard = shape.ValueOf<typeof card>;

export const SAVED = saveKeys({
  /** The card of the last life, until the player has scratched it open. */
  life_card_due: shape.nullable(card),
});
