/*
 * Asks the shared toy maker for a 'moonSwing' in its 'moon' variant.
 */
import { toy } from '../../houses/toys';

export default toy('moonSwing', 'moon');
