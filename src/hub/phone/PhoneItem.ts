import { Logger } from '../../core/Logger';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import { ViewBase } from '../../ui/base/ViewBase';
import { withNodes } from '../../ui/base/withNodes';
import { showItem } from '../../ui/helper/icons';
import { INK } from '../../ui/widgets/inks';
import { mgrLevel } from '../game/mgrLevel';

const LOOKS = {
  served: { color: INK.plain, picture: 'res/ui/pnl_phone/art_02.png' },
  waiting: { color: INK.bright, picture: 'res/ui/pnl_phone/art_01.png' },
  later: { color: INK.soft, picture: 'res/ui/pnl_phone/art_02.png' },
};

const NODES = {
  cc_bg: 'Image',
  cc_head: 'Sprite',
  cc_title: 'Label',
  cc_itemIcon: 'Sprite',
  cc_itemCount: 'Label',
  cc_getted: 'Sprite',
} as const;

/** A client's message: who she is, what she wants, and what she gives. */
export class PhoneItem extends withNodes(ViewBase<void>, NODES) {
  setData(index: number) {
    this.callIfLoaded(() => this.showLevel(index));
  }
  private showLevel(index: number) {
    const level = db.get_level_db(index);
    if (!level) return Logger.warn('关卡不存在 id = ', index);
    this.head.loadImage(db.get_role_db(level.roleId)?.head);
    const turn = turnOf(index);
    const isServed = turn === 'served';
    const pay = { itemId: level.itemId ?? '', count: level.itemCount ?? 1 };
    showItem(isServed ? pay : models.mItem.worthOf(pay), this.itemCount, this.itemIcon);
    const { color, picture } = LOOKS[turn];
    this.bg.skin = picture;
    this.title.text = level.title;
    this.title.color = color;
    this.getted.visible = isServed;
    this.resNode.gray = turn === 'later';
  }
}

/** The clients are served one after the other. */
function turnOf(index: number): keyof typeof LOOKS {
  const next = mgrLevel.getLastLevel();
  if (index < next) return 'served';
  return index > next ? 'later' : 'waiting';
}
