/** The posters of the cards that promote a feature. */
import { pictureOf } from '../../promotions/poster';
import { posters } from '../../promotions/posters';
import type { Picture } from '../picture';

export default Object.entries(posters).map(([panel, poster]) => pictureOf(panel, poster)) satisfies Picture[];
