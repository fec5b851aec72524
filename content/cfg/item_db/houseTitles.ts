/** The titles of the houses' lottery. */
import { ITEM_TYPE } from '../../../src/tables/items';
import { lotteryTitles, pictureOfTitle } from '../../houses/titles';
import { item, table } from './row';

export default table(
  lotteryTitles.map(({ id, name }) => item(ITEM_TYPE.currency, id, `“${name}”称号`, { icon: pictureOfTitle(id) })),
);
