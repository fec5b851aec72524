/**
 * The look that the player puts together outlives the room: a player who comes back to the same client, or to free
 * dressing, finds it unchanged, unless the doll has got other clothes at home. The next client starts afresh.
 */
import type { PanelContexts } from '../contracts/panels';
import type { PartMap, RoomType } from '../contracts/shared';
import { registry } from '../core/registry';
import { Draft } from '../core/save/Draft';
import { FileRecord } from '../core/save/FileRecord';
import { sideItem } from '../core/save/keys';
import * as shape from '../core/save/shape';
import type { RoomLook } from './RoomLook';

const begunLook = shape.entry({
  /** Whom the look is for: the level, and what the doll wore on her way there. */
  occasion: shape.text(),
  parts: shape.mapOf(shape.text()) as shape.Shape<PartMap>,
  /** The parts that ads have lent for it. */
  lent: shape.listOf(shape.text()),
});
/** Each kind of room keeps its own look. */
const lookDraft = (room: RoomType) => sideItem(`draft_look_${room}`, shape.nullable(begunLook));

/** The draft of the last room. */
let draft: Draft<unknown> | null = null;

/** Puts on the look from before, and returns whether there was one. New changes are kept once `hasChosen` is true. */
export function keepLook(
  room: { readonly context: PanelContexts['PanelRoom']; own(draft: Draft<unknown>): void },
  look: RoomLook,
  hasChosen: () => boolean,
): boolean {
  // Not the look at the start, which changes when the player buys what the doll has only borrowed.
  const occasion = JSON.stringify([look.partWeight, room.context.parts]);
  const item = lookDraft(look.roomType);
  const begun = FileRecord.getDataFromFile(item);
  // A guide always starts with the look that it is made for.
  const isForHer = begun?.occasion === occasion && !registry.mgrGuide.isGuiding;
  if (isForHer) look.goOnWith(begun.parts, begun.lent);
  const take = () => (hasChosen() ? { occasion, parts: look.wearParts, lent: [...look.curTryParts] } : null);
  draft = new Draft(item, take);
  room.own(draft);
  return isForHer;
}
/** Forgets the look, because it is no longer needed. */
export const forgetLook = () => draft?.end();
