/** In content/houses/scenes, things themselves define which puzzle they offer. */
import { tipRows } from '../houses/tags';

export default tipRows();
