/** The character of the ball looks out of a window of her hall. */
import { box, button, celebration, halo, image, middle, plate, root, roundButton } from '../../kit';
import { largeFigureOf } from '../../models/wardrobe/characters';

const ROLE = 9;
const BODY = { width: 460, height: 640 };
const WINDOW = 320;
const FIGURE = { width: 392, height: 560 };
/**
 * The x that centres a thing of this width in the body: the window of 320 starts at 70.
 */
const left = (width: number) => (BODY.width - width) / 2;

/**
 * The window's edge is 36 wider than the window and starts 18 higher, which leaves a rim of 18.
 * The figure comes later and is 392 wide, so she reaches past the window by 36 on both sides.
 */
export default root([
  celebration(90),
  box({ name: 'bg', ...BODY, ...middle, centerX: 0, centerY: 0 }, [
    halo({ x: BODY.width / 2, y: 230 }),
    image('res/ui/pnl_dance/window_edge.png', { x: left(WINDOW + 36), y: 2 }),
    image('res/ui/pnl_dance/window.png', { name: 'spriteFrame', x: left(WINDOW), y: 20 }),
    image(largeFigureOf(ROLE), { name: 'spriteRole', ...FIGURE, x: left(FIGURE.width), y: 54 }),
    plate('card_pink', '镜娇薇', 250, 62, { x: left(250), y: 400, fontSize: 32 }),
    button('和她缔结契约', { name: 'buttonContract', size: 'large', width: 310, x: BODY.width / 2, y: 536 }),
    roundButton('close', { name: 'buttonClose', x: BODY.width - 34, y: 30 }),
  ]),
]);
