/** Things say themselves, in content/houses/scenes, which puzzle they offer. */
import { tipRows } from '../houses/tags';

export default tipRows();
