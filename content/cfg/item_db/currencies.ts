/** Money, tickets, and counters for what the player may still do today. */
import { CARD_ITEM } from '../../../src/features/card/constants';
import { COUNTER, CURRENCY, ITEM_TYPE } from '../../../src/tables/items';
import { item, table } from './row';

/**
 * Only the counters, the limit of the like tickets and the two badges are `plain`; all other rows
 * here are `currency`.
 */
const { currency, plain } = ITEM_TYPE;
/**
 * Returns an object instead of a path, so that a row can pass it alone or spread it beside fields
 * such as `initCount`.
 */
const picture = (name: string) => ({ icon: `res/ui/icon/${name}.png` });

/**
 * Ids that other code refers to come from shared constants; just 1002, 1015, 1026 and 1040 are
 * written out. Item 1015 is the limit of the like tickets and starts at 10, as the tickets
 * themselves do, so change both numbers together or a new player begins above or below the limit.
 * The other starting amounts are 60 diamonds, 2000 coins and 10 commission tickets.
 */
export default table([
  item(currency, CURRENCY.diamond, '钻石', {
    ...picture('diamond'),
    initCount: 60,
    desc: '亮晶晶的钻石，可以买到稀有的宝贝。',
  }),
  item(currency, CURRENCY.coin, '金币', { ...picture('coin'), initCount: 2000, desc: '逛街、买衣服都少不了它。' }),
  item(currency, '1002', '星砂'),
  item(currency, CURRENCY.money, '零花钱'),
  item(currency, CURRENCY.ad, '视频', picture('play')),
  item(currency, CURRENCY.experience, '经验', { ...picture('star'), desc: '攒满经验，娃娃就会升级。' }),
  item(currency, CURRENCY.crystal, '水晶'),

  item(currency, CARD_ITEM.ticket, '卡牌挑战券', { desc: '参加一次卡牌关卡。' }),
  item(currency, CARD_ITEM.specialTicket, '特殊挑战券', { desc: '参加一次特殊卡牌关卡。' }),
  item(currency, CARD_ITEM.iceLotusTicket, '冰莲挑战券', { desc: '参加一次冰莲关卡。' }),
  item(currency, CURRENCY.clientTicket, '委托券', {
    ...picture('ticket'),
    initCount: 10,
    desc: '接受一次客人的委托，每天都会补满。',
  }),
  item(currency, CURRENCY.duelTicket, '比赛券', { ...picture('ticket_pvp'), desc: '参加一次搭配比赛。' }),
  item(currency, CURRENCY.likeTicket, '点赞券', {
    ...picture('heart'),
    initCount: 10,
    desc: '为喜欢的造型点赞，过一会儿会自己变多。',
  }),
  item(plain, '1015', '点赞券上限', { initCount: 10 }),

  item(plain, COUNTER.mood, '心情', picture('heart')),
  item(plain, COUNTER.skincarePlaysToday, '今日护肤次数', picture('clock')),
  item(plain, COUNTER.interactionsToday, '今日互动次数', picture('clock')),
  item(plain, COUNTER.gamePlaysToday, '今日游戏次数', picture('clock')),
  item(plain, '1026', '关注纪念章', picture('follow')),
  item(plain, '1040', '好评纪念章', picture('mail')),
  item(currency, CURRENCY.drawPoints, '抽奖积分', picture('star')),
]);
