/** The houses that follow an event file. */
import { eventFiles } from '../../houses/scenes';

export default Object.keys(eventFiles);
