/**
 * The wheel of furniture coins. Its odds are published in the game: 8 % a double coupon, 9 % diamonds, 16 % coins, 18 %
 * tickets, 49 % furniture coins. Both groups have the same content, so that the player wins what the wheel shows.
 */
import { type DressUpRoomLotteryRow, ROOM_ITEM } from '../../src/tables/dress-up-room';
import { CURRENCY } from '../../src/tables/items';
import type { TableContent } from '../../src/tables/registry';

const { coin, diamond } = CURRENCY;
const { ticket, double, coin: home } = ROOM_ITEM;

/** In the order of the wheel: the item, its amount, and the percentage. */
const SLOTS: readonly (readonly [item: string, amount: number, weight: number])[] = [
  [home, 20, 7],
  [coin, 500, 6],
  [home, 15, 7],
  [ticket, 1, 5],
  [double, 1, 4],
  [home, 25, 6],
  [diamond, 5, 3],
  [home, 20, 6],
  [ticket, 1, 5],
  [coin, 800, 5],
  [home, 30, 6],
  [diamond, 8, 3],
  [ticket, 2, 4],
  [home, 20, 6],
  [double, 1, 4],
  [coin, 1000, 5],
  [home, 15, 6],
  [ticket, 2, 4],
  [diamond, 12, 3],
  [home, 60, 5],
];
const rows = SLOTS.map(
  ([rewardItemId, rewardAmount, weight], slot): DressUpRoomLotteryRow => ({
    index: slot + 1,
    weight,
    rewardItemId,
    rewardAmount,
  }),
);

export default { '1': rows, '2': rows } satisfies TableContent<'dress_up_room_lottery_db'>;
