/** Magic food. Its middle is the node's origin. */
import { adFlag, group, sprite } from '../../kit';

export default group({}, [
  sprite(92, 92, { name: 'bg', x: -46, y: -46 }),
  sprite(82, 82, { name: 'spriteFood', x: -41, y: -41 }),
  adFlag(38, { name: 'adv', x: 14, y: -50 }),
]);
