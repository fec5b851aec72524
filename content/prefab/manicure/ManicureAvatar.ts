/** The hand draws itself into this node. */
import { box } from '../../kit';

export default box({ width: 0, height: 0 });
