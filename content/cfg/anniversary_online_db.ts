/**
 * The presents for continuing to play. The seconds are added up over the days, so each day continues where the one
 * before ended.
 */
import { MINUTE } from '../../src/core/tools/seconds';
import { ROOM_ITEM } from '../../src/tables/dress-up-room';
import { CURRENCY } from '../../src/tables/items';
import type { TableContent } from '../../src/tables/registry';
import type { ItemCount } from '../../src/tables/types';
import { byId } from '../pipeline/byId';

const { coin, diamond, clientTicket, likeTicket, duelTicket } = CURRENCY;
/** Four of these bring the character of the first anniversary. */
const CHIP: ItemCount = ['zou_son_yi_chip', 1];

/** The minutes from one present to the next. */
const PAUSES = [1, 2, 3, 4, 5, 5];
const MINUTES_A_DAY = PAUSES.reduce((sum, pause) => sum + pause, 0);

type Day = 1 | 2 | 3;
type Presents = readonly [ItemCount, ItemCount, ItemCount, ItemCount, ItemCount, ItemCount];

function day(id: Day, presents: Presents) {
  const reward = (index: number) => {
    const [itemId, count] = presents[index]!;
    const waited = PAUSES.slice(0, index + 1).reduce((sum, pause) => sum + pause, 0);
    return [itemId, count, MINUTE * (MINUTES_A_DAY * (id - 1) + waited), index + 1] as const;
  };
  return {
    id,
    item1: reward(0),
    item2: reward(1),
    item3: reward(2),
    item4: reward(3),
    item5: reward(4),
    item6: reward(5),
  };
}

export default byId([
  day(1, [[coin, 300], [clientTicket, 2], [diamond, 5], [coin, 600], [likeTicket, 2], CHIP]),
  day(2, [[coin, 500], [duelTicket, 2], CHIP, [diamond, 8], [ROOM_ITEM.ticket, 1], [coin, 1000]]),
  day(3, [[clientTicket, 3], [coin, 800], CHIP, [ROOM_ITEM.ticket, 2], [diamond, 12], CHIP]),
]) satisfies TableContent<'anniversary_online_db'>;
