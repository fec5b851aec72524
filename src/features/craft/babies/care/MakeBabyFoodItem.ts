import { clearTween } from '../../../../core/motion/tween';
import { db } from '../../../../data/tables/db';
import type { BabyFoodId } from '../../../../tables/make-baby';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { addClickEvent } from '../../../../ui/helper/taps';
import { isFoodLocked } from './wishes';

interface Context {
  readonly foodId: BabyFoodId;
  /** Whether an ad can unlock foods now. */
  readonly bAdv?: boolean;
  readonly fOnClickFoodItem?: (foodId: BabyFoodId, item: MakeBabyFoodItem) => void;
}

const NODES = { cc_bg: 'Sprite', cc_spriteFood: 'Sprite', cc_adv: 'Sprite' } as const;

/** Magic food: on the menu, where a tap serves it, or on the plate. */
export class MakeBabyFoodItem extends withNodes(ViewBase<Context>, NODES) {
  constructor(context: Context) {
    super(context);
    this.create();
  }

  getFoodId() {
    return this.context.foodId;
  }
  override onCreateComplete() {
    const { foodId, bAdv, fOnClickFoodItem } = this.context;
    this.spriteFood.loadImage(db.get_make_baby_food_db(foodId)?.icon);
    this.adv.visible = !!bAdv && isFoodLocked(foodId);
    if (fOnClickFoodItem) addClickEvent(this.bg, () => fOnClickFoodItem(foodId, this));
    else this.bg.mouseEnabled = false;
    this.registerMsg({
      ADV_SHOW_SUC: () => {
        if (!isFoodLocked(foodId)) this.adv.visible = false;
      },
    });
  }
  getAdv() {
    return this.callable && this.adv.visible;
  }

  override dispose() {
    // The food may still be flying to the plate.
    clearTween(this.resNode);
    super.dispose();
  }
}
