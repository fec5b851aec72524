/** A dish. Its middle is the node's origin. */
import { box, sprite } from '../../kit';

export default box({ width: 0, height: 0 }, [
  sprite(92, 92, { name: 'bg', x: -46, y: -46 }),
  sprite(80, 80, { name: 'spriteFood', x: -40, y: -40 }),
]);
