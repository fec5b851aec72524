/** The titles of the lottery. */
import { group } from '../../kit';
import { titleWardrobe } from './wardrobe';

export default titleWardrobe([group({ name: 'nodeGridAdNode', y: -420 })]);
