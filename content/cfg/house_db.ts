/** The houses, and who may enter each: "true" from the first day, otherwise the quest that lets the friend in. */
import type { TableContent } from '../../src/tables/registry';
import type { HouseRow } from '../../src/tables/role-house';
import { GUEST } from '../houses/build/cast';
import { byKey } from '../pipeline/byId';

type Guests = Omit<HouseRow, 'houseId' | 'titleImage' | 'rolePartId'>;

const house = (houseId: string, title: string, guests: Guests): HouseRow => ({
  houseId,
  titleImage: `res/ui/pnl_role_house/title_${title}.png`,
  rolePartId: GUEST,
  ...guests,
});

/** These friends come after their quest, or are called by an ad. In their own house they open the door themselves. */
const huhu = '5107';
const xingxing = '5108';
const ruiqiao = '5109';
const chewangzi = '5110';
const laojiaowei = '5111';
const kecen = '5112';
const free = 'true';

export default byKey('houseId', [
  house('House_TGZ', 'tgz', { 1: free, 2: free, 5: free, 6: free, 7: huhu, 9: ruiqiao }),
  house('House_LTW', 'ltw', { 2: free, 3: free, 4: free, 5: free, 8: xingxing, 10: chewangzi }),
  house('House_WHP', 'whp', { 1: free, 3: free, 6: free, 7: huhu, 10: free, 11: laojiaowei }),
  house('House_WGL', 'wgl', { 1: free, 4: free, 5: free, 6: free, 8: xingxing, 12: kecen }),
  house('House_TTB', 'ttb', { 2: free, 4: free, 6: free, 7: huhu, 9: free, 11: laojiaowei }),
  house('House_SHC', 'shc', { 1: free, 3: free, 5: free, 8: xingxing, 11: free, 12: kecen }),
  house('House_KC', 'kc', { 2: free, 4: free, 5: free, 7: huhu, 8: xingxing, 9: ruiqiao, 12: free }),
]) satisfies TableContent<'house_db'>;
