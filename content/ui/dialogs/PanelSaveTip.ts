/*
 * Covers the screen with a mask while a swinging camera and a line of text say that saving is
 * under way.
 */
import { icon, image, label, mask, middle, panel, root, swinging } from '../../kit';

const camera = image(icon('camera'), { x: 70, y: 74, width: 104, height: 104, ...middle });

export default root([
  mask('dusk'),
  panel('row', { name: 'bg', width: 380, height: 148, ...middle, centerX: 0, centerY: 0 }, [
    swinging(camera, 0.4, 'rotation', 12),
    label('正在保存……', 'name', 220, { x: 138, y: 52, fontSize: 30 }),
  ]),
]);
