/*
 * Asks the shared toy maker for a 'swing' in its 'berry' variant.
 */
import { toy } from '../../houses/toys';

export default toy('swing', 'berry');
