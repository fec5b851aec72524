import { db } from '../../../data/tables/db';
import { BannerButton } from '../../../services/ads/native/BannerButton';
import { withNodes } from '../../../ui/base/withNodes';
import { PuzzlePrize } from './PuzzlePrize';

const BANNER_SLOT = 13;

const NODES = {
  cc_bg: 'Box',
  cc_imgRole: 'Sprite',
  cc_spriteIcon: 'Sprite',
  cc_buttonCancel: 'UIButton',
  cc_buttonGetAdv: 'UIButton',
} as const;

/** A new thing for the house. */
export class PanelRoleHousePartGet extends withNodes(PuzzlePrize, NODES) {
  protected readonly adPoint = 'role_house_part_get';

  protected get prizeId() {
    return this.context.itemId;
  }
  override buildUi() {
    super.buildUi();
    this.own(new BannerButton(BANNER_SLOT)).addBelow(this.bg);
    const item = db.get_item_db(this.prizeId);
    if (!item || !this.event) return this.leave(true);
    this.showGiver(this.imgRole);
    this.spriteIcon.loadImage(item.icon);
  }
  on_click_buttonGetAdv() {
    this.playAd();
  }
  on_click_buttonCancel() {
    this.leave();
  }
  override on_click_buttonClose() {
    this.leave();
  }
}
