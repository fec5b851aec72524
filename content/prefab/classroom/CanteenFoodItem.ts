/** A dish. Its middle is the node's origin. */
import { group, sprite } from '../../kit';

export default group({}, [
  sprite(92, 92, { name: 'bg', x: -46, y: -46 }),
  sprite(80, 80, { name: 'spriteFood', x: -40, y: -40 }),
]);
