/** A part of a suit that is only shown. */
import { partCard } from '../../kit';

export default partCard({ width: 130, height: 130, stars: 'stars', owned: 'owned' });
