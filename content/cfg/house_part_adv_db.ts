/** Things say themselves, in content/houses/scenes, that an ad opens them. */
import { adRows } from '../houses/tags';

export default adRows();
