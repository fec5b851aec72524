/** The place of the duel, still empty. It covers the scene in which the portraits are taken. */
import { backdrop, root } from '../../kit';

export default root([backdrop('res/ui/bg/duel.jpg')]);
