/**
 * The presents of the sign-in, five per day. The first seven days give a complete suit that nothing else gives. Its
 * pieces are the last presents, for which many players do not wait. So the last three days, which repeat, start with
 * all of them. A player who already has a piece gets coins.
 */
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { ROOM_ITEM } from '../../src/tables/dress-up-room';
import { CURRENCY } from '../../src/tables/items';
import type { TableContent } from '../../src/tables/registry';
import type { ItemCount } from '../../src/tables/types';
import { SIGN_IN_SUIT } from '../models/wardrobe/sets';
import { idOf } from '../models/wardrobe/wear';

const { coin, diamond, clientTicket, likeTicket, duelTicket } = CURRENCY;

/** The small things come first, and the dress last. */
const garments = (['headdress', 'earrings', 'shoes', 'hair', 'heldInHand', 'wings', 'dress'] as const).map(
  (type): ItemCount => [idOf(PART_TYPE[type], SIGN_IN_SUIT), 1],
);
const tickets = [likeTicket, clientTicket, duelTicket, ROOM_ITEM.ticket];

const day = (index: number, last: ItemCount) => ({
  items: [
    [coin, 500 + 100 * index],
    [tickets[index % tickets.length]!, 2],
    [diamond, 3 + Math.floor(index / 2)],
    [coin, 1000 + 200 * index],
    last,
  ] as const,
});

export default [
  ...garments.map((garment, index) => day(index, garment)),
  { items: [garments[0]!, garments[1]!, [ROOM_ITEM.ticket, 2], [coin, 3000], [diamond, 30]] as const },
  { items: [garments[2]!, garments[3]!, garments[4]!, [coin, 3000], [coin, 5000]] as const },
  { items: [garments[5]!, garments[6]!, [clientTicket, 2], [coin, 3000], [diamond, 35]] as const },
] satisfies TableContent<'sign_db'>;
