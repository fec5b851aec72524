/** A page of the album. Code adds the suits. */
import { PAGE } from '../../art/scenes/albumPages';
import { asBar, box, image, label } from '../../kit';

/**
 * The back, the radial bar and the number share this point and must move together.
 */
const GAUGE = { x: 426, y: 26 };

/**
 * The title hangs on the middle of its lower edge, so a picture of another size keeps its base
 * line.
 */
export default box(PAGE, [
  image('res/ui/pnl_suit/bg0.png', { name: 'background', x: -12, y: -12 }),
  image('res/ui/pnl_suit/text0.png', { name: 'title', x: 232, y: 95, anchorX: 0.5, anchorY: 1 }),
  image('res/ui/pnl_suit/percent_back.png', GAUGE),
  asBar(image('res/ui/pnl_suit/percent.png', { name: 'percentBar', ...GAUGE }), 'radial'),
  label('0%', 'buttonSmall', 72, { name: 'percentLabel', ...GAUGE, height: 70 }),
]);
