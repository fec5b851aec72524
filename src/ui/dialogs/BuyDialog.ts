import type { ItemId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { db } from '../../data/tables/db';
import type { Sprite } from '../../platform';
import { PanelBase } from '../base/PanelBase';
import { withNodes } from '../base/withNodes';
import { CurrencyBar } from '../widgets/CurrencyBar';

/** The y at which the currency bar waits above the screen. */
const BAR_WAITS = -240;

const NODES = {
  cc_spriteIcon: 'Sprite',
  cc_descLabel: 'Label',
  cc_buttonNo: 'UIButton',
  cc_buttonYes: 'UIButton',
  cc_spriteCost: 'Image',
} as const;

interface Answers {
  fOnYes: Done;
  fOnCancel?: Done;
}
/** What a table row says about something for sale. */
interface Goods {
  icon: string;
  costItem: ItemId | undefined;
  costCount: number | undefined;
}

/** Asks the player before buying something. */
export abstract class BuyDialog<Context extends Answers> extends withNodes(PanelBase, NODES)<Context> {
  protected describe({ icon, costItem, costCount = 0 }: Goods) {
    this.spriteIcon.loadImage(icon);
    const currency = db.get_item_db(costItem);
    this.spriteCost.loadImage(currency?.icon);
    this.descLabel.text = `是否花费${costCount}${currency?.name ?? ''}购买？`;
  }
  /** Shows what the player has to spend. */
  protected showMoney(node: Sprite) {
    const bar = this.own(new CurrencyBar());
    bar.setParent(node);
    bar.y = BAR_WAITS;
    bar.moveIn();
  }

  protected override get isQuestion() {
    return true;
  }
  on_click_buttonNo() {
    this.closeWith(this.context.fOnCancel);
  }
  on_click_buttonYes() {
    this.closeWith(this.context.fOnYes);
  }
}
