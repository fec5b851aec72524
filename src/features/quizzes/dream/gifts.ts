/**
 * What a paid dream gives, the player gets at once, whatever happens to the page. The screens that follow only show it.
 */
import type { DreamGifts } from '../../../contracts/panels';
import type { DreamTestResultRow, PartId, PrintingId } from '../../../contracts/rows';
import { registry } from '../../../core/registry';
import { randomOne } from '../../../core/tools/picks';
import { PETID_NAME_MAP } from '../../../data/constants/collectIds';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { mgrRoleTest } from '../mgrRoleTest';

/**
 * The dream about feelings gives a piece of the rabbit. The dream of the guardian lights up a print and gives its
 * balloon.
 */
export function takeGifts({ printingId }: DreamTestResultRow, isRabbitDream: boolean): DreamGifts {
  // To the player, all tests of the hall are the same kind of fortune telling.
  models.mGoal.commit('ROLE_TEST');
  if (isRabbitDream) {
    const hasChip = registry.mgrCollect.giveChipOfPet(PETID_NAME_MAP.TUZI) !== null;
    return { hasChip, isNewPrint: false, balloon: null };
  }
  const isNewPrint = !mgrRoleTest.checkIfPrintingLighted(printingId);
  if (isNewPrint) mgrRoleTest.lightingPrintingId(printingId);
  return { hasChip: false, isNewPrint, balloon: giveBalloon(printingId) };
}

/** Gives a balloon with this print that the player does not have, if there is one. */
function giveBalloon(printingId: PrintingId): PartId | null {
  const balloons = db.get_dream_printing_db(printingId)?.rewardPartIds ?? [];
  const balloon = randomOne(balloons.filter((each) => !models.mItem.isOwned(each)));
  if (balloon) models.mItem.addItem(balloon, 1);
  return balloon;
}
