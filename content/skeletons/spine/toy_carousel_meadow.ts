/*
 * Asks the shared toy maker for a 'carousel' in its 'meadow' variant.
 */
import { toy } from '../../houses/toys';

export default toy('carousel', 'meadow');
