/*
 * Asks the shared toy maker for a 'rockingHorse' in its 'moon' variant.
 */
import { toy } from '../../houses/toys';

export default toy('rockingHorse', 'moon');
