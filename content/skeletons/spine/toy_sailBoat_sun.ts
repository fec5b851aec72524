/*
 * Asks the shared toy maker for a 'sailBoat' in its 'sun' variant.
 */
import { toy } from '../../houses/toys';

export default toy('sailBoat', 'sun');
