/** The little story after an answer: the doll and a friend act behind the talk box. Code loads the place. */
import { backdrop, root } from '../../kit';

export default root([backdrop('res/ui/scene/garden.jpg', { name: 'bg' })]);
