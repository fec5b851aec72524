/** What is in the presents of `item_db/packs`. */
import { all, gift, table } from './row';

export default table([
  all('2', gift('1001', 10)),
  all('2001', gift('1001', 500, 1500), gift('1000', 2, 5, 30)),
  all('2002', gift('1001', 2000, 4000), gift('1000', 8, 15), gift('dress_up_room_lottery_ticket', 1)),
  all('2003', gift('1001', 10000, 15000), gift('1000', 40, 60)),
  all('2004', gift('1010', 2), gift('1011', 2), gift('1014', 3)),
]);
