/** What is in the presents of `item_db/packs`. */
import { ROOM_ITEM } from '../../../src/tables/dress-up-room';
import { CURRENCY } from '../../../src/tables/items';
import { all, gift, table } from './row';

export default table([
  all('2', gift(CURRENCY.coin, 10)),
  all('2001', gift(CURRENCY.coin, 500, 1500), gift(CURRENCY.diamond, 2, 5, 30)),
  all('2002', gift(CURRENCY.coin, 2000, 4000), gift(CURRENCY.diamond, 8, 15), gift(ROOM_ITEM.ticket, 1)),
  all('2003', gift(CURRENCY.coin, 10000, 15000), gift(CURRENCY.diamond, 40, 60)),
  all('2004', gift(CURRENCY.clientTicket, 2), gift(CURRENCY.duelTicket, 2), gift(CURRENCY.likeTicket, 3)),
]);
