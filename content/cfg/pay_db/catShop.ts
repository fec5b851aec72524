/** Goods of the cat's shop, level by level: each can be bought once, for diamonds. */
import { CURRENCY, PAY_GROUP, type PayRow } from '../../../src/tables/items';
import type { TableContent } from '../../../src/tables/registry';

/** Its picture is called after the thing and its amount. */
type Good = readonly [thing: keyof typeof THINGS, count: number, diamonds: number];

const THINGS = {
  coin: CURRENCY.coin,
  like: CURRENCY.likeTicket,
  client: CURRENCY.clientTicket,
  duel: CURRENCY.duelTicket,
  cards: '1007',
  special: '1008',
  lotus: '1009',
  wheel: 'dress_up_room_lottery_ticket',
  double: 'dress_up_room_lottery_double',
  home: 'room_part_exchange_energy',
  bag: '2001',
  star: '2002',
  chest: '2003',
  fun: '2004',
} as const;

const levels: readonly (readonly Good[])[] = [
  [
    ['like', 5, 3],
    ['client', 3, 5],
    ['coin', 3000, 5],
    ['bag', 1, 6],
  ],
  [
    ['duel', 3, 5],
    ['wheel', 2, 6],
    ['cards', 2, 8],
    ['coin', 6000, 9],
    ['fun', 1, 12],
  ],
  [
    ['client', 6, 9],
    ['home', 50, 10],
    ['bag', 3, 15],
    ['coin', 12000, 16],
    ['star', 1, 18],
  ],
  [
    ['special', 2, 10],
    ['double', 1, 12],
    ['wheel', 5, 14],
    ['fun', 2, 22],
    ['coin', 20000, 25],
    ['star', 2, 32],
  ],
  [
    ['lotus', 2, 10],
    ['home', 150, 26],
    ['double', 3, 30],
    ['coin', 30000, 36],
    ['fun', 4, 40],
    ['chest', 1, 48],
  ],
];

export const GOODS_OF_LEVEL = levels.map((goods) => goods.length);

const FIRST_ID = 3001;

export const goods = levels.flat().map(([thing, getCount, costCount], index): PayRow => {
  const id = `${FIRST_ID + index}`;
  return {
    id,
    gid: PAY_GROUP.catShop,
    order: index + 1,
    icon: `res/ui/icon/cat_${thing}_${getCount}.png`,
    switchId: id,
    getItemId: THINGS[thing],
    getCount,
    costItemId: CURRENCY.diamond,
    costCount,
  };
});

export default Object.fromEntries(goods.map((row) => [row.id, row])) satisfies TableContent<'pay_db'>;
