/** The little story after an answer: the doll and a friend act behind the talk box. Code loads the place. */
import { image, root } from '../../kit';

export default root([image('res/ui/scene/garden.jpg', { name: 'bg', centerX: 0, centerY: 0 })]);
