/** A suit in its niche. The whole niche can be tapped. */
import { asBar, box, image, kit, label, middle, redDot } from '../../kit';

const BAR = { x: 14, y: 250, width: 142, height: 28 };
const bright = image(kit('bar_pink'), {
  name: 'barMaskCollect',
  x: BAR.x + 4,
  y: BAR.y + 4,
  width: BAR.width - 8,
  height: BAR.height - 8,
});

// The figure is between the two halves of the bar, because then a list of grey pictures takes fewer draw calls.
export default box({ width: 180, height: 304 }, [
  box({ name: 'spriteBtn', width: 170, height: 292, x: 90, y: 152, ...middle }, [
    image('res/ui/pnl_suit/niche.png'),
    image(kit('bar_back'), BAR),
    image('res/icon/suit/15.png', { name: 'imageIcon', x: 6, y: 13, width: 158, height: 226 }),
    asBar(bright),
    label('0/0', 'buttonSmall', BAR.width, { name: 'labelCollect', x: BAR.x, y: BAR.y, height: BAR.height }),
    redDot(154, 22),
  ]),
]);
