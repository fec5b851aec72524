/** The gestures that the quests of the new year give. */
import { all, gift, table } from './row';

export default table([1, 2, 3, 4, 5].map((pose) => all(`${1900 + pose}`, gift(`cp_new_year_anim${pose}`, 1))));
