/**
 * The look that the player puts together outlives the room: a player who comes back to the same client, or to free
 * dressing with the same outfit, finds it unchanged. The next client starts afresh.
 */
import type { PanelContexts } from '../contracts/panels';
import type { PartMap } from '../contracts/shared';
import { Draft } from '../core/save/Draft';
import { FileRecord } from '../core/save/FileRecord';
import { sideItem } from '../core/save/keys';
import * as shape from '../core/save/shape';
import type { RoomLook } from './RoomLook';

const LOOK_DRAFT = sideItem(
  'draft_look',
  shape.nullable(
    shape.entry({
      /** Whom the look is for: the kind of room, the level, and what the doll wore on her way there. */
      occasion: shape.text(),
      parts: shape.mapOf(shape.text()) as shape.Shape<PartMap>,
      /** The parts that ads have lent for it. */
      lent: shape.listOf(shape.text()),
    }),
  ),
);

/** The draft of the last room. */
let draft: Draft<unknown> | null = null;

/** Puts on the look from before, and returns whether there was one. New changes are kept once `hasChosen` is true. */
export function keepLook(
  room: { readonly context: PanelContexts['PanelRoom']; own(draft: Draft<unknown>): void },
  look: RoomLook,
  hasChosen: () => boolean,
): boolean {
  // Not the look at the start, which changes when the player buys what the doll has only borrowed.
  const occasion = JSON.stringify([look.roomType, look.partWeight, room.context.parts]);
  const begun = FileRecord.getDataFromFile(LOOK_DRAFT);
  const isForHer = begun?.occasion === occasion;
  if (isForHer) look.goOnWith(begun.parts, begun.lent);
  const take = () => (hasChosen() ? { occasion, parts: look.wearParts, lent: [...look.curTryParts] } : null);
  draft = new Draft(LOOK_DRAFT, take);
  room.own(draft);
  return isForHer;
}
/** Forgets the look, because it is no longer needed. */
export const forgetLook = () => draft?.end();
