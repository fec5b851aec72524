/** Tickets of the like contest are restored, one every five minutes. */
import { CURRENCY } from '../../src/tables/items';
import type { TableContent } from '../../src/tables/registry';

export default {
  [CURRENCY.likeTicket]: {
    itemId: CURRENCY.likeTicket,
    increaseDelta: 300,
    increaseCount: 1,
    maxCheckItemId: '1015',
  },
} satisfies TableContent<'auto_increase_db'>;
