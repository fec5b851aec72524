/** The titles of the lottery. */
import { gridAdPlace } from '../../kit';
import { titleWardrobe } from './wardrobe';

export default titleWardrobe([gridAdPlace({ x: -288, y: -500 })]);
