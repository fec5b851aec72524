import type { PartId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { db } from '../../../data/tables/db';
import { iconOf } from '../../../data/tables/items';
import type { XY } from '../../../platform';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { middleOf } from '../../../ui/helper/places';
import { addScrollViewClick } from '../../../ui/helper/taps';
import type { Order } from '../inside/mgrInside';

const BACKGROUND = { empty: 'res/ui/pnl_order/art_07.png', filled: 'res/ui/pnl_inside/item_bg.png' };
/** The sign of the part's type is large while the place is empty, and then moves to the corner of the part. */
const SIGN = { asking: { x: 30, y: 13, size: 60 }, badge: { x: 4, y: 4, size: 32 } };

const NODES = {
  cc_background: 'Image',
  cc_spriteSelected: 'Sprite',
  cc_icon: 'Sprite',
  cc_tag: 'Sprite',
  cc_labelNo: 'Label',
} as const;

interface Context {
  readonly onFclick?: Done;
}

/** A place for one of the parts that a customer asks for. */
export class OrderPartItem extends withNodes(ViewBase<Context>, NODES) {
  static readonly RESOURCE = 'res/prefab/OrderPartItem.json';

  partId: PartId | undefined;

  constructor(context: Context = {}) {
    super(context);
    this.create();
  }
  override onCreateComplete() {
    addScrollViewClick(this.resNode, () => {
      _G.sendMsg('UI_CLICK_ORDER_PART_ITEM', this);
      this.context.onFclick?.();
    });
  }

  /** Shows the type of part that is wanted. */
  fillTypeOnly({ partType }: Order['parts'][number]) {
    this.callIfLoaded(() => {
      this.partId = undefined;
      this.tag.loadImage(db.get_part_type_db(partType)?.icon);
      this.showState();
    });
  }
  fillPart(partId: PartId) {
    this.callIfLoaded(() => {
      this.partId = partId;
      this.icon.loadImage(iconOf(partId));
      this.showState();
    });
  }
  private showState() {
    const isFilled = this.partId !== undefined;
    const { x, y, size } = isFilled ? SIGN.badge : SIGN.asking;
    this.icon.visible = isFilled;
    this.labelNo.visible = !isFilled;
    this.background.skin = isFilled ? BACKGROUND.filled : BACKGROUND.empty;
    Object.assign(this.tag, { x, y, width: size, height: size });
    this.setSelected(false);
  }
  setSelected(isSelected: boolean) {
    this.callIfLoaded(() => {
      this.spriteSelected.visible = isSelected;
    });
  }
  /** The middle of the part on the stage. */
  getIconWorldPos(): XY {
    return middleOf(this.icon);
  }
}
