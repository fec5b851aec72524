/*
 * Asks the shared toy maker for a 'basketSwing' in its 'sun' variant.
 */
import { toy } from '../../houses/toys';

export default toy('basketSwing', 'sun');
