import { OFFERS, PRIZES } from '../../src/features/events/luckyDraw/testing';
import { CURRENCY } from '../../src/tables/items';

const DRAWS_A_DAY = 5;
const POINTS_A_DRAW = 10;

/** What the next draw costs: nothing or an ad; or it must wait until tomorrow. */
const NEXT = { free: 1, forAd: 2, tomorrow: 3 };
/** Whether an offer is still open. */
const OFFER = { open: 1, taken: 2 };

interface Player {
  points: number;
  draws: number;
  readonly taken: Set<number>;
  /** Prizes from the wheel that still need an address. */
  unsent: { itemName: string; orderId: string }[];
  /** What the player was given, by `requestId`. If the answer has not arrived, the game asks for it again. */
  readonly given: Map<string, object>;
}

class Refusal extends Error {}

/**
 * The rules of a small lucky draw. It forgets all players when it ends, and every new player has the draws of a new
 * day. It checks whether an address is complete, and stores none.
 */
export class LuckyDraw {
  /** A test sets here which prizes come next, by their `awardIndex`. After these, they are drawn by weight. */
  readonly nextPrizes: number[] = [];
  private readonly players = new Map<string, Player>();
  private orders = 0;

  /** Answers a request in the same way as the real server. Returns null if there is no such path. */
  answer(path: string, fields: URLSearchParams): object | null {
    const operation = this.operations[path.replace('/roulettedraw/', '')];
    if (!operation) return null;
    try {
      for (const name of ['userId', 'copChannelId', 'appId']) if (!fields.get(name)) throw new Refusal(`缺少${name}`);
      const player = this.playerOf(fields.get('userId')!);
      const id = fields.get('requestId');
      const answer = (id && player.given.get(id)) || operation(player, fields);
      if (!id) return { code: 1, msg: '', ...answer };
      player.given.set(id, answer);
      // The player may have won or spent points since then.
      return { code: 1, msg: '', ...answer, ...summaryOf(player) };
    } catch (error) {
      return { code: 0, msg: error instanceof Refusal ? error.message : '请求有误' };
    }
  }
  private playerOf(userId: string): Player {
    const player = this.players.get(userId) ?? { points: 0, draws: 0, taken: new Set(), unsent: [], given: new Map() };
    this.players.set(userId, player);
    return player;
  }

  private readonly operations: Readonly<Record<string, (player: Player, fields: URLSearchParams) => object>> = {
    getaccumulatedata: summaryOf,
    getroulettelist: () => ({ rouletteitemList: PRIZES }),
    luckydraw: (player) => this.draw(player),
    getexchangelist: ({ taken }) => ({
      exchangeItemList: OFFERS.map((offer) => ({
        ...offer,
        status: taken.has(offer.exchangeId) ? OFFER.taken : OFFER.open,
      })),
    }),
    itemexchange: exchange,
    updatedeliveryinfo: (player, fields) => {
      const order = player.unsent.find(({ orderId }) => orderId === fields.get('orderId'));
      if (!order) throw new Refusal('没有找到这个订单');
      checkAddress(fields);
      player.unsent = player.unsent.filter((other) => other !== order);
      return {};
    },
  };

  private draw(player: Player) {
    if (player.draws >= DRAWS_A_DAY) throw new Refusal('今天的抽奖次数已经用完');
    player.draws += 1;
    player.points += POINTS_A_DRAW;
    const awardIndex = this.nextPrizes.shift() ?? drawByWeight();
    const { itemName = '神秘大奖', virtualItem = [] } = PRIZES.find((prize) => prize.awardIndex === awardIndex) ?? {};
    for (const [item, count] of virtualItem) if (item === CURRENCY.drawPoints) player.points += count;
    let orderId = '';
    if (virtualItem.length === 0) {
      this.orders += 1;
      orderId = `order${this.orders}`;
      player.unsent.push({ itemName, orderId });
    }
    return { awardIndex, virtualItem, orderId, ...summaryOf(player) };
  }
}

function summaryOf({ points, draws, unsent }: Player) {
  const left = DRAWS_A_DAY - draws;
  const next = draws === 0 ? NEXT.free : NEXT.forAd;
  return {
    nextDrawStatus: left > 0 ? next : NEXT.tomorrow,
    totalScore: points,
    residueCount: left,
    untreatedAward: [...unsent],
  };
}

function exchange(player: Player, fields: URLSearchParams) {
  const offer = OFFERS.find(({ exchangeId }) => `${exchangeId}` === fields.get('exchangeId'));
  if (!offer) throw new Refusal('没有这个奖品');
  if (player.taken.has(offer.exchangeId)) throw new Refusal('已达到兑换上限');
  if (player.points < offer.needScore) throw new Refusal('积分不足');
  if (offer.virtualItem.length === 0) checkAddress(fields);
  player.points -= offer.needScore;
  player.taken.add(offer.exchangeId);
  const { exchangeId, virtualItem } = offer;
  return { exchangeId, status: OFFER.taken, virtualItem, totalScore: player.points };
}

function checkAddress(fields: URLSearchParams) {
  const { phoneNumber, address, userName } = JSON.parse(fields.get('shippingInformation') || '{}');
  if (!phoneNumber || !address || !userName) throw new Refusal('请填写完整的收货地址');
}

function drawByWeight(): number {
  let left = Math.random() * PRIZES.reduce((sum, { weight }) => sum + weight, 0);
  const drawn = PRIZES.find(({ weight }) => {
    left -= weight;
    return left < 0;
  });
  return (drawn ?? PRIZES[0]!).awardIndex;
}
