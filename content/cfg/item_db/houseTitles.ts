/** The titles of the houses' lottery. */
import { lotteryTitles, pictureOfTitle } from '../../houses/titles';
import { table, title } from './row';

export default table(lotteryTitles.map(({ id, name }) => title(id, name, { icon: pictureOfTitle(id) })));
