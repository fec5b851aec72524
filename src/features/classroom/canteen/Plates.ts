import type { CanteenFoodId } from '../../../contracts/rows';
import { db } from '../../../data/tables/db';
import type { Sprite, XY } from '../../../platform';
import { eatDish, HEAP, serveDish } from '../../../ui/effects/servings';
import { CanteenFoodItem } from './CanteenFoodItem';

/** How many dishes fit on a plate. */
export const PER_PLATE = HEAP;

/** One dish of the right type is enough. */
export const isWishMet = (foodIds: readonly CanteenFoodId[], type: number) =>
  foodIds.some((id) => db.get_canteen_food_db(id)?.type === type);

/** The dishes that were served to the classmate at the counter, in the order of the taps. */
export class Plates {
  private dishes: CanteenFoodItem[] = [];

  constructor(private readonly plates: readonly [first: Sprite, second: Sprite]) {}

  get count() {
    return this.dishes.length;
  }
  get foodIds(): CanteenFoodId[] {
    return this.dishes.map((dish) => dish.getFoodId());
  }
  get hasRoom() {
    return this.count < (this.plates[1].visible ? 2 : 1) * PER_PLATE;
  }

  /** Makes a dish fly from where it was tapped to its place on the plate. */
  serve(foodId: CanteenFoodId, from: Sprite) {
    const index = this.count;
    const dish = new CanteenFoodItem({ foodId });
    this.dishes.push(dish);
    dish.create();
    serveDish(dish, this.plates[index < PER_PLATE ? 0 : 1], from, index);
  }
  /** Makes the dishes fly into somebody's mouth, one after the other. */
  flyTo(mouth: XY) {
    for (const [index, dish] of this.dishes.entries()) eatDish(dish, mouth, 0.2 * index);
  }
  clear() {
    for (const dish of this.dishes) dish.dispose();
    this.dishes = [];
  }
}
