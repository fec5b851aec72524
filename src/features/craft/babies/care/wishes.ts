/** What babies want. Some foods and ornaments must be unlocked by an ad, and babies like these best. */
import { Mathf } from '../../../../core/tools/Mathf';
import { randomOne } from '../../../../core/tools/picks';
import { db } from '../../../../data/tables/db';
import type { BabyFoodId, BabyPartId } from '../../../../tables/make-baby';
import { mgrMakeBaby } from '../mgrMakeBaby';

/** How often, in percent, a wish needs an ad. */
const LOCKED_WISHES = 80;

export const isFoodLocked = (foodId: BabyFoodId) =>
  !!db.get_make_baby_food_db(foodId)?.bAdv && !mgrMakeBaby.isFoodAdvGet(foodId);
export const isPartLocked = (partId: BabyPartId) =>
  !!db.get_make_baby_part_db(partId)?.bAdv && !mgrMakeBaby.isPartAdvGet(partId);

function drawWish(ids: readonly string[], isLocked: (id: string) => boolean): string | null {
  const locked = ids.filter(isLocked);
  if (locked.length > 0 && Mathf.randomEnable(LOCKED_WISHES)) return randomOne(locked);
  return randomOne(ids.filter((id) => !isLocked(id)));
}
export const drawFoodWish = (): BabyFoodId | null =>
  drawWish(Object.keys(db.get_make_baby_food_db_map()), isFoodLocked);
export const drawPartWish = (): BabyPartId | null =>
  drawWish(Object.keys(db.get_make_baby_part_db_map()), isPartLocked);
/**
 * The order in which the player cares for the babies: the one whose wish she has tapped comes first, then those with
 * other visible wishes, then the rest. Babies are named by their indexes in the saved list.
 */
export function lineUp(tapped: number | undefined, wishes: Readonly<Record<number, string>>): number[] {
  const { length } = mgrMakeBaby.getBabyDatas();
  const rank = (idx: number) => {
    if (idx === tapped) return length;
    return wishes[idx] ? idx : -1;
  };
  return Mathf.makeRandomArray(length).sort((one, other) => rank(other) - rank(one));
}
/** Draws among all foods with equal chances, for times without ads. */
export const drawAnyFood = (): BabyFoodId | null => randomOne(Object.keys(db.get_make_baby_food_db_map()));
