/** A customer's thanks: the present stands before her, and the garment floats above it. */
import { button, group, middle, pictureBox, root } from '../../kit';

export default root([
  group({ centerX: 0, bottom: 0 }, [
    group({ name: 'nodeSpine', y: -190 }),
    pictureBox(150, 150, { name: 'spriteIcon', y: -480, ...middle }),
    button('领 取', { name: 'buttonReceive', size: 'large', width: 230, y: -90 }),
  ]),
]);
