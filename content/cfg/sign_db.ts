/**
 * The presents of the sign-in, five a day. The first seven days build up a suit that nothing else gives. The last three days
 * come again and again, so they hold no clothes.
 */
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { CURRENCY } from '../../src/tables/items';
import type { TableContent } from '../../src/tables/registry';
import type { ItemCount } from '../../src/tables/types';
import { SIGN_IN_SUIT } from '../models/wardrobe/sets';
import { idOf } from '../models/wardrobe/wear';

const { coin, diamond, clientTicket, likeTicket, duelTicket } = CURRENCY;
const WHEEL_TICKET = 'dress_up_room_lottery_ticket';

/** The small things come first, and the dress last. */
const garments = (['headdress', 'earrings', 'shoes', 'hair', 'heldInHand', 'wings', 'dress'] as const).map(
  (type): ItemCount => [idOf(PART_TYPE[type], SIGN_IN_SUIT), 1],
);
const tickets = [likeTicket, clientTicket, duelTicket, WHEEL_TICKET];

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
  day(7, [diamond, 20]),
  day(8, [coin, 5000]),
  day(9, [diamond, 25]),
] satisfies TableContent<'sign_db'>;
