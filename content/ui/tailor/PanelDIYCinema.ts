/** The film plays in the node, and the talk over it. */
import { group, root } from '../../kit';

export default root([group({ name: 'nodeScene' })]);
