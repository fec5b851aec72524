import type { CanteenFoodId } from '../../../contracts/rows';
import { clearTween } from '../../../core/motion/tween';
import { db } from '../../../data/tables/db';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addClickEvent } from '../../../ui/helper/taps';

interface FoodContext {
  readonly foodId: CanteenFoodId;
  readonly fOnClickFoodItem?: (foodId: CanteenFoodId, item: CanteenFoodItem) => void;
}

const NODES = { cc_bg: 'Sprite', cc_spriteFood: 'Sprite' } as const;

/** A dish: on the menu, where a tap serves it, or on a plate. */
export class CanteenFoodItem extends withNodes(ViewBase<FoodContext>, NODES) {
  getFoodId() {
    return this.context.foodId;
  }
  override onCreateComplete() {
    const { foodId, fOnClickFoodItem } = this.context;
    this.spriteFood.loadImage(db.get_canteen_food_db(foodId)?.icon);
    if (fOnClickFoodItem) addClickEvent(this.bg, () => fOnClickFoodItem(foodId, this));
    else this.bg.mouseEnabled = false;
  }
  override dispose() {
    // The dish may still be flying to its plate.
    clearTween(this.resNode);
    super.dispose();
  }
}
