/**
 * The look that the player puts together outlives the room: whoever comes back to the same client, or to her own doll as she
 * is, finds it as she has left it. For the next client it is forgotten.
 */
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
      /** For whom it is: the kind of room, the level, and what she wore at first. */
      occasion: shape.text(),
      parts: shape.mapOf(shape.text()) as shape.Shape<PartMap>,
      /** What ads have lent for it. */
      lent: shape.listOf(shape.text()),
    }),
  ),
);

/** Puts on what was put together before, and answers whether there was anything. What comes is kept once she has chosen. */
export function keepLook(
  room: { own(draft: Draft<unknown>): void },
  look: RoomLook,
  hasChosen: () => boolean,
): boolean {
  const occasion = JSON.stringify([look.roomType, look.partWeight, look.wearParts]);
  const begun = FileRecord.getDataFromFile(LOOK_DRAFT);
  const isForHer = begun?.occasion === occasion;
  if (isForHer) look.goOnWith(begun.parts, begun.lent);
  const take = () => (hasChosen() ? { occasion, parts: look.wearParts, lent: [...look.curTryParts] } : null);
  room.own(new Draft(LOOK_DRAFT, take));
  return isForHer;
}
/** The look has had its day. */
export const forgetLook = () => FileRecord.removeDataFromFile(LOOK_DRAFT);
