/*
 * Asks the shared toy maker for a 'pinwheel' in its 'sun' variant.
 */
import { toy } from '../../houses/toys';

export default toy('pinwheel', 'sun');
