/** One colour of an answer. */
import { box, sprite } from '../../kit';

export default box({ width: 58, height: 72 }, [sprite(54, 69, { name: 'imageBg', x: 2, y: 1 })]);
