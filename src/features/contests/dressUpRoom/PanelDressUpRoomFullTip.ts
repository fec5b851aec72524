/*
 * Tells the player that a type of parts has reached its limit, with a picture, the count and a
 * hint to remove some. It decides nothing itself: the caller checks the limit and passes the type.
 */
import type { PanelContexts } from '../../../contracts/panels';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { db } from '../../../data/tables/db';
import { BannerButton } from '../../../services/ads/native/BannerButton';
import { DRESS_UP_ROOM_PART_TYPE as TYPE } from '../../../tables/dress-up-room';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { mgrDressUpRoom } from './mgrDressUpRoom';

const BANNER_SLOT = 9;

const NODES = {
  cc_bg: 'Box',
  cc_spriteWallHangings: 'Sprite',
  cc_spriteFurniture: 'Sprite',
  cc_labelProgress: 'Label',
  cc_labelTips: 'Label',
  cc_buttonSure: 'UIButton',
} as const;

/** Says that the room cannot hold more parts of a type. */
export class PanelDressUpRoomFullTip extends withNodes(PanelBase<PanelContexts['PanelDressUpRoomFullTip']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    const { type } = this.context;
    this.own(new BannerButton(BANNER_SLOT)).addBelow(this.bg);
    // There are pictures for these two types. With another type both stay hidden.
    this.spriteWallHangings.visible = type === TYPE.WALL_HANGINGS;
    this.spriteFurniture.visible = type === TYPE.FURNITURE;
    const limit = mgrDressUpRoom.limitOf(type);
    // The panel is not told the count. It opens when the room is full, so the limit stands on both
    // sides, such as 10/10.
    this.labelProgress.text = `${limit}/${limit}`;
    // Without a row for the type the sentence simply starts without its name.
    this.labelTips.text = `${db.get_dress_up_room_part_type_db(type)?.name ?? ''}数量满啦！\n减少一些再添加吧！`;
  }
  on_click_buttonSure() {
    this.close();
  }
}
