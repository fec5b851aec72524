/*
 * Asks the kit for a part card of 150 x 168 with stars and an owned mark.
 */
import { partCard } from '../../kit';

export default partCard({ width: 150, height: 168, stars: 'stars', owned: 'owned' });
