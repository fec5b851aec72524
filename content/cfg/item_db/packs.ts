/** Presents that are opened at once; their content is in `drop_db`. */
import { ITEM_TYPE } from '../../../src/tables/items';
import { item, table } from './row';

/** A pack is opened through the row of `drop_db` with the pack's id. */
const pack = (id: string, name: string, desc: string) =>
  item(ITEM_TYPE.pack, id, name, { desc, wrapId: id, icon: 'res/ui/icon/gift.png' });

export default table([
  pack('2', '兑换码礼包', '兑换码带来的礼物。'),
  pack('2001', '小礼袋', '装着一点金币，运气好还有钻石。'),
  pack('2002', '星光礼盒', '金币、钻石和一张奖券。'),
  pack('2003', '公主宝箱', '满满一箱钻石和金币。'),
  pack('1032', '舞会礼袋', '舞会上得到的小礼物。'),
  pack('2004', '玩乐套票', '委托券、比赛券和点赞券各几张。'),
]);
