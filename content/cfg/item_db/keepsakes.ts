/** Items that are given and taken by one feature only. */
import { CARD_ITEM } from '../../../src/features/card/constants';
import { ROOM_ITEM } from '../../../src/tables/dress-up-room';
import { ITEM_TYPE } from '../../../src/tables/items';
import { classTitles } from '../../houses/titles';
import { item, table, title } from './row';

const { currency, plain } = ITEM_TYPE;
/**
 * The place gives the id: "我" is `power_test_water1` and "子" is `power_test_water5`. Read in
 * order, the signs form the phrase that the description below spells out, so the two must change
 * together.
 */
const waterSigns = ['我', '爱', '澈', '王', '子'];
/**
 * Here too the place gives the id, from `cp_new_year_anim1` to `cp_new_year_anim5`. Append new
 * poses at the end, because inserting one would give existing ids another name.
 */
const newYearPoses = ['送福', '贴春联', '提灯笼', '放烟花', '收红包'];

/**
 * The class titles pass no picture to `title`, unlike those of the houses' lottery, which pass
 * their banner as the icon.
 */
export default table([
  item(currency, ROOM_ITEM.ticket, '转盘花', { desc: '转一次家具转盘。' }),
  item(currency, ROOM_ITEM.double, '多倍券', { desc: '下一次家具转盘的奖励翻倍。' }),
  item(currency, ROOM_ITEM.coin, '家具币', { desc: '用来换喜欢的家具。' }),

  item(currency, CARD_ITEM.specialChip, '特殊卡牌碎片', { desc: '集齐后可以换一张TR卡牌。' }),
  item(currency, CARD_ITEM.iceLotusChip, '冰莲卡牌碎片', { desc: '集齐后可以换一张TGR卡牌。' }),
  item(currency, 'winter_card_chip', '冬日卡牌碎片', { desc: '两片拼成一颗冰心，就能唤来冬日卡牌。' }),
  item(currency, 'card_seal_key', '封印钥匙', { desc: '解开卡牌上的一条锁链。' }),
  item(currency, CARD_ITEM.festivalItem, '孔明灯', { desc: '集齐后可以换一张喜欢的节日卡牌。' }),

  item(currency, 'role_test_reward_fragment', '祈福拼图'),
  item(plain, 'role_house_event_progress', '小屋事件进度'),
  ...classTitles.map(({ id, name }) => title(id, name)),

  ...waterSigns.map((sign, index) =>
    item(currency, `power_test_water${index + 1}`, `水滴“${sign}”`, { desc: '集齐“我爱澈王子”，就能借到水的魔法。' }),
  ),
  ...newYearPoses.map((pose, index) => item(currency, `cp_new_year_anim${index + 1}`, `新年动作·${pose}`)),
]);
