/*
 * A ranking row whose count has the star_on picture beside it.
 */
import { kit } from '../../kit';
import { rankRow } from './rankRow';

export default rankRow(kit('star_on'));
