/*
 * Asks the shared toy maker for a 'toyTrain' in its 'meadow' variant.
 */
import { toy } from '../../houses/toys';

export default toy('toyTrain', 'meadow');
