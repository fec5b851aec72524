/** The prints of the balloons, and what they still have for the player. */
import type { PartId, PrintingId } from '../../../contracts/rows';
import { randomOne } from '../../../core/tools/picks';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';

/** Draws a balloon of the print that the player does not have. */
export function drawBalloon(printingId: PrintingId): PartId | null {
  const balloons = db.get_dream_printing_db(printingId)?.rewardPartIds ?? [];
  return randomOne(balloons.filter((balloon) => !models.mItem.isOwned(balloon)));
}
