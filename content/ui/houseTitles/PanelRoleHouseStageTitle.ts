/** The titles of the lottery. */
import { gridAdPlace } from '../../kit';
import { titleWardrobe } from './wardrobe';

export default titleWardrobe([gridAdPlace({ y: -420 })]);
