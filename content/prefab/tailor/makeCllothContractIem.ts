/** One of the characters who can try on the garments of the handmade wardrobe. */
import { adFlag, box, image, label, panel, sprite } from '../../kit';

/**
 * The seam is 484 wide, as much as four items of 121, so it reaches far beyond its own item. The
 * clicked card has the same place as the normal one and lies under the picture and the name.
 */
export default box({ width: 121, height: 172 }, [
  image('res/ui/pnl_making_clothes/seam.png', { name: 'spriteBar', y: 166, width: 484, height: 4 }),
  panel('card', { name: 'btnGo', width: 113, height: 150, x: 4, y: 10 }),
  panel('card_on', { name: 'spriteClick', width: 113, height: 150, x: 4, y: 10 }),
  sprite(92, 92, { name: 'spriteIcon', x: 14, y: 20 }),
  label('', 'name', 109, { name: 'labelName', x: 6, y: 118, height: 30, fontSize: 18 }),
  panel('pill', { name: 'adv', width: 74, height: 32, x: 45, y: 1 }, [
    adFlag(26, { x: 4, y: 3 }),
    label('试用', 'name', 42, { x: 30, y: 3, height: 26, fontSize: 16 }),
  ]),
]);
