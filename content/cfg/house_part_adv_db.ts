/** In content/houses/scenes, things themselves define that an ad unlocks them. */
import { adRows } from '../houses/tags';

export default adRows();
