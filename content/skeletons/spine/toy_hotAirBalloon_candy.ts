/*
 * Asks the shared toy maker for a 'hotAirBalloon' in its 'candy' variant.
 */
import { toy } from '../../houses/toys';

export default toy('hotAirBalloon', 'candy');
