/** The prints of the balloons, and what they still have for the player. */
import type { PartId, PrintingId } from '../../../contracts/rows';
import { randomOne } from '../../../core/tools/picks';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';

/** Gives a balloon of the print that the player does not have, if there is one. */
export function giveBalloon(printingId: PrintingId): PartId | null {
  const balloons = db.get_dream_printing_db(printingId)?.rewardPartIds ?? [];
  const balloon = randomOne(balloons.filter((each) => !models.mItem.isOwned(each)));
  if (balloon) models.mItem.addItem(balloon, 1);
  return balloon;
}
