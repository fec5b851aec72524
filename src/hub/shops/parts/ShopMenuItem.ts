import { mgrPart } from '../../../avatar/parts/mgrPart';
import { _G } from '../../../core/_G';
import { Timer } from '../../../core/Timer';
import { formatTime, getMidnightTime } from '../../../core/tools/dates';
import { HOUR } from '../../../core/tools/seconds';
import { db } from '../../../data/tables/db';
import { Image, Label, Sprite } from '../../../platform';
import { ViewBase } from '../../../ui/base/ViewBase';
import { addScrollViewClick } from '../../../ui/helper/taps';
import { INK } from '../../../ui/widgets/inks';
import { SALE, type ShelfId } from './shelves';

const SIZE = 76;
const ICON = { x: 10, y: 10, size: 56 };
const SALE_ICON = { x: 2, y: 0, size: 72 };
const COUNTDOWN = {
  font: 'GameDigits',
  fontSize: 18,
  color: INK.bright,
  stroke: 2,
  strokeColor: '#ffffff',
  align: 'center',
  width: SIZE,
  x: 0,
  y: 56,
} as const;

function addPicture(parent: Sprite, skin = '') {
  return parent.addChild(Object.assign(new Image(), { skin, x: 2, y: 2, width: SIZE - 4, height: SIZE - 4 }));
}

/** Seconds until the offers change. A day may have 23 or 25 hours. */
function leftToday() {
  return getMidnightTime(getMidnightTime(Timer.now) + 26 * HOUR) - Timer.now;
}

/** A tab of the part shop: a type of parts, or today's offers with the time left for them. */
export class ShopMenuItem extends ViewBase<void> {
  static selectType: ShelfId | null = null;

  private shelf: ShelfId = SALE;
  private readonly focus: Image;
  private readonly icon: Image;
  private readonly countdown: Label;

  constructor() {
    super();
    const node = Object.assign(new Sprite(), { width: SIZE, height: SIZE });
    addPicture(node, 'res/ui/pnl_room/toggle.png');
    this.focus = addPicture(node, 'res/ui/pnl_room/toggle_on.png');
    this.icon = addPicture(node);
    this.countdown = node.addChild(Object.assign(new Label(), COUNTDOWN));
    this.createFromNode(node);
  }
  override onCreateComplete() {
    addScrollViewClick(this.resNode, () => this.choose());
    this.registerMsg({ UI_SELECT_SHOP_MENU: () => this.showFocus() });
  }
  override dispose() {
    ShopMenuItem.selectType = null;
    super.dispose();
  }

  setData(shelf: ShelfId) {
    this.shelf = shelf;
    this.showFocus();
    this.unschedule(this.showTime);
    const { x, y, size } = shelf === SALE ? SALE_ICON : ICON;
    Object.assign(this.icon, { x, y, width: size, height: size });
    if (shelf === SALE) {
      this.icon.skin = 'res/ui/pnl_shop_part/toggle_spe.png';
      this.showTime();
      this.schedule(1, this.showTime);
    } else {
      this.icon.skin = db.get_part_type_db(shelf)?.icon ?? '';
      this.countdown.text = '';
    }
  }
  /** When the player has bought all parts, no new offers come. */
  private showTime() {
    this.countdown.text = mgrPart.getBuyParts().length > 0 ? formatTime(leftToday()) : '';
  }
  private showFocus() {
    this.focus.visible = ShopMenuItem.selectType === this.shelf;
  }

  private choose() {
    ShopMenuItem.selectType = this.shelf;
    _G.sendMsg('UI_SELECT_SHOP_MENU', this.shelf);
  }
}
