/*
 * Asks the shared toy maker for an 'oldCarousel' in its 'meadow' variant.
 */
import { toy } from '../../houses/toys';

export default toy('oldCarousel', 'meadow');
