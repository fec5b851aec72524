/** The hand draws itself into this node. */
import { group } from '../../kit';

export default group({});
