/** A character gives her present behind this node. */
import { group, root } from '../../kit';

export default root([group({ name: 'nodeScene' })]);
