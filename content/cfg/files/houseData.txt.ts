/** The nodes of all houses and stages. */
import { scenes } from '../../houses/scenes';

export default Object.fromEntries(Object.entries(scenes).map(([id, { record }]) => [id, record]));
