import type { CanteenFoodId } from '../../../contracts/rows';
import { Mathf } from '../../../core/tools/Mathf';
import { db } from '../../../data/tables/db';
import type { Sprite } from '../../../platform';
import type { CanteenConfigRow } from '../../../tables/classroom';
import { playBreathe, removeBreathe } from '../../../ui/effects/loops';
import { bringDish } from '../../../ui/effects/servings';
import { CanteenFoodItem } from './CanteenFoodItem';

export const MENU = { usual: '1', other: '2' } as const;

/** The dishes on the counter, and the kind of dish that the classmate there wants. */
export class Dishes {
  curFoodType: number | null = null;
  private curConfigData: CanteenConfigRow | undefined;
  private items: CanteenFoodItem[] = [];

  constructor(
    private readonly slots: readonly Sprite[],
    private readonly onTap: (foodId: CanteenFoodId, item: CanteenFoodItem) => void,
  ) {}

  /** Serves a menu. Nobody has a wish yet. */
  show(menu: CanteenConfigRow['id']) {
    this.wish(null);
    if (this.curConfigData?.id === menu) return;
    this.curConfigData = db.get_canteen_config_db(menu);
    this.dispose();
    for (const [index, foodId] of this.curConfigData.foodIds.slice(0, this.slots.length).entries()) {
      this.serve(foodId, index);
    }
  }
  private serve(foodId: CanteenFoodId, index: number) {
    const item = new CanteenFoodItem({ foodId, fOnClickFoodItem: this.onTap });
    const slot = this.slots[index]!;
    this.items.push(item);
    item.addTo(slot);
    bringDish(slot, index);
  }

  /** Draws a wish from the menu, and returns the classmate's words for it. */
  drawWish(): string {
    const { foodTextArr } = this.curConfigData!;
    const type = Mathf.random(foodTextArr.length);
    this.wish(type);
    return foodTextArr[type - 1]!;
  }
  /** The dishes that are wished for move, so that a child who cannot read finds them. */
  private wish(type: number | null) {
    this.curFoodType = type;
    for (const item of this.items) {
      const isWished = db.get_canteen_food_db(item.getFoodId())?.type === type;
      item.callIfLoaded(() => {
        removeBreathe(item.node);
        if (isWished) playBreathe(item.node, 0.85, 1.25, 0.4);
      });
    }
  }

  dispose() {
    for (const item of this.items) item.dispose();
    this.items = [];
  }
}
