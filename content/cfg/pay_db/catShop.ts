/** Goods of the cat's shop, level by level: each can be bought once, for diamonds. */
import { CURRENCY, PAY_GROUP, type PayRow } from '../../../src/tables/items';
import type { TableContent } from '../../../src/tables/registry';

type Good = readonly [item: string, count: number, diamonds: number];

const levels: readonly (readonly Good[])[] = [
  [
    [CURRENCY.likeTicket, 5, 3],
    [CURRENCY.clientTicket, 3, 5],
    [CURRENCY.coin, 3000, 5],
    ['2001', 1, 6],
  ],
  [
    [CURRENCY.duelTicket, 3, 5],
    ['dress_up_room_lottery_ticket', 2, 6],
    ['1007', 2, 8],
    [CURRENCY.coin, 6000, 9],
    ['2004', 1, 12],
  ],
  [
    [CURRENCY.clientTicket, 6, 9],
    ['room_part_exchange_energy', 50, 10],
    ['2001', 3, 15],
    [CURRENCY.coin, 12000, 16],
    ['2002', 1, 18],
  ],
  [
    ['1008', 2, 10],
    ['dress_up_room_lottery_double', 1, 12],
    ['dress_up_room_lottery_ticket', 5, 14],
    ['2004', 2, 22],
    [CURRENCY.coin, 20000, 25],
    ['2002', 2, 32],
  ],
  [
    ['1009', 2, 10],
    ['room_part_exchange_energy', 150, 26],
    ['dress_up_room_lottery_double', 3, 30],
    [CURRENCY.coin, 30000, 36],
    ['2004', 4, 40],
    ['2003', 1, 48],
  ],
];

export const GOODS_OF_LEVEL = levels.map((goods) => goods.length);

const FIRST_ID = 3001;
const icons: Readonly<Record<string, string>> = {
  [CURRENCY.coin]: 'pack_coin_1',
  [CURRENCY.clientTicket]: 'ticket',
  [CURRENCY.duelTicket]: 'ticket_pvp',
  [CURRENCY.likeTicket]: 'heart',
  2001: 'gift',
  2002: 'gift',
  2003: 'box',
  2004: 'gift',
};

export const goods = levels.flat().map(([getItemId, getCount, costCount], index): PayRow => {
  const id = `${FIRST_ID + index}`;
  const icon = icons[getItemId];
  return {
    id,
    gid: PAY_GROUP.catShop,
    order: index + 1,
    icon: icon ? `res/ui/icon/${icon}.png` : `res/icon/${getItemId}.png`,
    switchId: id,
    getItemId,
    getCount,
    costItemId: CURRENCY.diamond,
    costCount,
  };
});

export default Object.fromEntries(goods.map((row) => [row.id, row])) satisfies TableContent<'pay_db'>;
