/**
 * For tests, samples and the small server in `tools/luckyDraw`: the prizes on the wheel, and what points can be
 * exchanged for.
 */
import type { PointsOffer, PrizeItems, WheelPrize } from '../../../contracts/messages';
import { CURRENCY } from '../../../tables/items';

const picture = (icon: string) => `res/ui/icon/${icon}.png`;
const prize = (awardIndex: number, itemName: string, icon: string, weight: number, virtualItem: PrizeItems = []) =>
  ({ awardIndex, itemName, imgUrl: picture(icon), weight, virtualItem }) satisfies WheelPrize;
const offer = (exchangeId: number, itemName: string, icon: string, needScore: number, virtualItem: PrizeItems = []) =>
  ({ exchangeId, itemName, imgUrl: picture(icon), needScore, status: 1, virtualItem }) satisfies PointsOffer;

/** Prizes without items are sent by post. */
export const PRIZES: readonly WheelPrize[] = [
  prize(1, '钻石x10', 'diamond', 20, [[CURRENCY.diamond, 10]]),
  prize(2, '金币x500', 'coin', 20, [[CURRENCY.coin, 500]]),
  prize(3, '积分x30', 'star', 15, [[CURRENCY.drawPoints, 30]]),
  prize(4, '委托券x3', 'ticket', 12, [[CURRENCY.clientTicket, 3]]),
  prize(5, '比赛券x2', 'ticket_pvp', 12, [[CURRENCY.duelTicket, 2]]),
  prize(6, '点赞券x5', 'heart', 10, [[CURRENCY.likeTicket, 5]]),
  prize(7, '钻石x50', 'diamond', 5, [[CURRENCY.diamond, 50]]),
  prize(8, '金币x2000', 'coin', 4, [[CURRENCY.coin, 2000]]),
  prize(9, '神秘盲盒', 'box', 0.5),
  prize(10, '卡牌套装', 'battle', 0.5),
  prize(11, '仙子娃娃', 'role', 0.5),
  prize(12, '魔法礼盒', 'gift', 0.5),
];

export const OFFERS: readonly PointsOffer[] = [
  offer(1, '钻石x20', 'diamond', 20, [[CURRENCY.diamond, 20]]),
  offer(2, '金币x1000', 'coin', 10, [[CURRENCY.coin, 1000]]),
  offer(3, '委托券x5', 'ticket', 30, [[CURRENCY.clientTicket, 5]]),
  offer(4, '仙子贴纸', 'yearbook', 60),
  offer(5, '神秘盲盒', 'box', 200),
  offer(6, '仙子娃娃', 'role', 5000),
];
