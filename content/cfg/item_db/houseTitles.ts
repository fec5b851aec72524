/** The titles of the houses' lottery. */
import { lotteryTitles } from '../../houses/titles';
import { table, title } from './row';

export default table(lotteryTitles.map(({ id, name, banner }) => title(id, name, { icon: banner })));
