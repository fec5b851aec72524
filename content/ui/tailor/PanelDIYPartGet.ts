/** A customer's thanks: the present is beside her, and the garment floats above it. */
import { button, group, middle, pictureBox, root } from '../../kit';

export default root([
  group({ centerX: 0, bottom: 0 }, [
    // The lid flies to the left, where there is more room.
    group({ name: 'nodeSpine', x: 144, y: -196, scaleX: -0.85, scaleY: 0.85 }),
    pictureBox(150, 150, { name: 'spriteIcon', x: 148, y: -540, ...middle }),
    button('领 取', { name: 'buttonReceive', size: 'large', width: 230, y: -90 }),
  ]),
]);
