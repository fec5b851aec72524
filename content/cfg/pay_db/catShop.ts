/**
 * Goods of the cat's shop, level by level: each can be bought once, for diamonds. A diamond is worth about 200 coins,
 * as in the prices of parts and the coins of `currencyPacks`. Here it buys half as much again, and more from a cat with
 * a high level.
 */
import { PART_TYPE } from '../../../src/data/constants/PART_TYPE';
import { CARD_ITEM } from '../../../src/features/card/constants';
import { ROOM_ITEM } from '../../../src/tables/dress-up-room';
import { CURRENCY, PAY_GROUP, type PayRow } from '../../../src/tables/items';
import type { TableContent } from '../../../src/tables/registry';
import { idOf } from '../../models/wardrobe/wear';
import { byId } from '../../pipeline/byId';

/** Its picture is named after the thing and its amount. */
type Good = readonly [thing: keyof typeof THINGS, count: number, diamonds: number];

const THINGS = {
  coin: CURRENCY.coin,
  like: CURRENCY.likeTicket,
  client: CURRENCY.clientTicket,
  duel: CURRENCY.duelTicket,
  cards: CARD_ITEM.ticket,
  special: CARD_ITEM.specialTicket,
  lotus: CARD_ITEM.iceLotusTicket,
  wheel: ROOM_ITEM.ticket,
  double: ROOM_ITEM.double,
  home: ROOM_ITEM.coin,
  bag: '2001',
  star: '2002',
  chest: '2003',
  fun: '2004',
};

const levels: readonly (readonly Good[])[] = [
  [
    ['like', 5, 3],
    ['client', 3, 5],
    ['coin', 3000, 10],
    ['bag', 1, 6],
  ],
  [
    ['duel', 3, 5],
    ['wheel', 2, 6],
    ['cards', 2, 8],
    ['coin', 6000, 20],
    ['fun', 1, 8],
  ],
  [
    ['client', 6, 9],
    ['home', 50, 10],
    ['bag', 3, 15],
    ['coin', 12000, 38],
    ['star', 1, 20],
  ],
  [
    ['special', 2, 10],
    ['double', 1, 12],
    ['wheel', 5, 14],
    ['coin', 20000, 60],
    ['star', 2, 38],
  ],
  [
    ['lotus', 2, 10],
    ['home', 150, 26],
    ['double', 3, 30],
    ['coin', 30000, 85],
    ['chest', 1, 90],
  ],
];

/** The suit of the lucky cat. Nobody else sells it, so its pieces always lead here from the album. */
const CAT_SUIT = 84;
type Piece = readonly [type: keyof typeof PART_TYPE, diamonds: number];
const clothes: readonly (readonly Piece[])[] = [
  [
    ['headdress', 12],
    ['earrings', 12],
  ],
  [['shoes', 12]],
  [['heldInHand', 16]],
  [['hair', 16]],
  [['dress', 20]],
];

/** The shop has two shelves, for three goods each. */
export const GOODS_OF_LEVEL = levels.map((goods, index) => goods.length + clothes[index]!.length);

/** The player's record uses these ids for what was bought. */
const FIRST_ID = { things: 3001, clothes: 3101 };
const LEVEL_ORDER = 100;

const row = (id: string, order: number, [getItemId, getCount, costCount]: readonly [string, number, number]) => ({
  id,
  gid: PAY_GROUP.catShop,
  order,
  switchId: id,
  getItemId,
  getCount,
  costItemId: CURRENCY.diamond,
  costCount,
});
/** All entries, each with its id and its place in the shop. */
const shelve = <Entry>(shelves: readonly (readonly Entry[])[], firstId: number, firstPlace: number) =>
  shelves
    .flatMap((entries, level) => entries.map((entry, i) => ({ entry, order: LEVEL_ORDER * level + firstPlace + i })))
    .map(({ entry, order }, index) => ({ entry, order, id: `${firstId + index}` }));

const things = shelve(levels, FIRST_ID.things, 1).map(
  ({ entry: [thing, count, diamonds], order, id }): PayRow => ({
    ...row(id, order, [THINGS[thing], count, diamonds]),
    icon: `res/ui/icon/cat_${thing}_${count}.png`,
  }),
);
const pieces = shelve(clothes, FIRST_ID.clothes, LEVEL_ORDER / 2).map(({ entry, order, id }): PayRow => {
  const [type, diamonds] = entry;
  const partId = idOf(PART_TYPE[type], CAT_SUIT);
  return {
    ...row(id, order, [partId, 1, diamonds]),
    icon: `res/icon/part/${partId}.png`,
  };
});
export const catClothes = pieces.map(({ getItemId }) => getItemId);
export const goods = [...things, ...pieces];

export default byId(goods) satisfies TableContent<'pay_db'>;
