/** A clock whose hand turns while something takes time. */
import { box, image, mask, middle, root } from '../../kit';

const FACE = 240;
/** The hand turns around a point near its bottom end. */
const HAND = { width: 32, height: 104, anchorX: 0.5, anchorY: 84 / 104 };

export default root([
  mask('dusk'),
  box({ name: 'bg', width: FACE, height: FACE, centerX: 0, centerY: 0, ...middle }, [
    image('res/ui/pnl_skincare/time_1.png'),
    image('res/ui/pnl_skincare/time_2.png', { name: 'rotSprite', x: FACE / 2, y: FACE / 2 - 4, ...HAND }),
  ]),
]);
