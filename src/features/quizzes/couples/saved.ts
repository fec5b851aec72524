import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

export const SAVED = saveKeys({
  /** The partners and couples whom the player has met, and the number of tests that she has finished. */
  npc_data: shape.fields({ npc: shape.marks(), cp: shape.marks(), testCount: shape.index(0) }),
  /** Who has come in a paid test, but was not seen by the player yet. */
  cp_show_due: shape.nullable(shape.entry({ id: shape.number(), isPair: shape.flag() })),
});
