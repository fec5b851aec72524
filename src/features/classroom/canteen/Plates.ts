import type { CanteenFoodId } from '../../../contracts/rows';
import { tween } from '../../../core/motion/tween';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { Sprite, XY } from '../../../platform';
import { CanteenFoodItem } from './CanteenFoodItem';

/** So many dishes fit on a plate. */
export const PER_PLATE = 6;
const SERVED = '296';

/** How a dish lies in the heap on its plate: each one stands a little higher and looks smaller. */
export const placeInHeap = (index: number, rise: number) => {
  const height = index % PER_PLATE;
  const scale = 1 - 0.05 * height;
  return { x: 0, y: -rise * height, scaleX: scale, scaleY: scale };
};
/** One dish of the wished type is enough. */
export const isWishMet = (foodIds: readonly CanteenFoodId[], type: number) =>
  foodIds.some((id) => db.get_canteen_food_db(id)?.type === type);

/** The dishes that the classmate at the counter has got, in the order of the taps. */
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

  /** Lets a dish fly from where it was tapped to its place. */
  serve(foodId: CanteenFoodId, from: Sprite) {
    const index = this.count;
    const plate = this.plates[index < PER_PLATE ? 0 : 1];
    const dish = new CanteenFoodItem({ foodId });
    this.dishes.push(dish);
    dish.create();
    dish.callIfLoaded(() => {
      const start = plate.globalToLocal(from.localToGlobal({ x: from.width / 2, y: from.height / 2 }));
      Object.assign(plate.addChild(dish.node), { x: start.x, y: start.y });
      const land = () => mgrAlert.playParticleEffect(SERVED, dish.node.localToGlobal({ x: 0, y: 0 }));
      tween(dish.node).to(0.3, placeInHeap(index, 13)).call(land).start();
    });
  }
  /** Lets the dishes fly into somebody's mouth, one after the other. */
  flyTo(mouth: XY) {
    for (const [index, dish] of this.dishes.entries()) {
      dish.callIfLoaded(() => {
        const { x, y } = (dish.node.parent ?? dish.node).globalToLocal({ ...mouth });
        tween(dish.node, true)
          .to(0.2 * index, { x, y, scaleX: 0.2, scaleY: 0.2, rotation: 300 })
          .hide()
          .start();
      });
    }
  }
  clear() {
    for (const dish of this.dishes) dish.dispose();
    this.dishes = [];
  }
}
