/** Rewards of quests and games. */
import { ROOM_ITEM } from '../../../src/tables/dress-up-room';
import { CURRENCY } from '../../../src/tables/items';
import { customers, payOf } from '../../manicure/customers';
import { partsOfSet } from '../../models/wardrobe/wardrobe';
import { all, gift, one, table } from './row';

const { diamond: diamonds, coin: coins, experience } = CURRENCY;
const ballSuit = partsOfSet(36);

export default table([
  // Short and long daily quests, then early and late quests of the hub.
  all('1001', gift(coins, 200, 300), gift(experience, 5)),
  all('1002', gift(coins, 500, 700), gift(diamonds, 2, 4), gift(experience, 10)),
  all('1003', gift(coins, 1000), gift(diamonds, 10)),
  all('1004', gift(coins, 3000), gift(diamonds, 30)),
  // The hidden surprises: for the slipper, for the deer.
  all('1011', gift(diamonds, 10), gift(coins, 2000)),
  all('1012', gift('pet_bwcl_chip', 1), gift(coins, 1000)),

  // A lesson, and a dance at the ball: that also gives parts of a suit.
  all('30', gift(coins, 400, 800), gift(experience, 3)),
  one(
    '1032',
    gift(coins, 800, 1200, 60),
    gift(diamonds, 3, 5, 22),
    ...ballSuit.map((part) => gift(part, 1, 1, 18 / ballSuit.length)),
  ),
  // The board with nine cards.
  all(
    '58',
    gift(diamonds, 5),
    gift(coins, 1000, 2000),
    gift(CURRENCY.likeTicket, 3),
    gift(CURRENCY.clientTicket, 2),
    gift(CURRENCY.duelTicket, 2),
    gift(ROOM_ITEM.ticket, 1),
    gift(ROOM_ITEM.coin, 10, 20),
    gift(diamonds, 15),
    gift(coins, 3000, 5000),
  ),
  // The runway: its usual gift, and the special one.
  one('63', gift(coins, 800, 1500, 80), gift(diamonds, 3, 6, 20)),
  all('65', gift(diamonds, 20)),
  // The nail shop.
  ...customers.map((customer, index) => all(payOf(index + 1), gift(coins, customer.coins))),
]);
