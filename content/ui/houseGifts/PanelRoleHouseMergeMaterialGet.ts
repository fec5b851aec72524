/** A new material for the merging machine. */
import { besideClose, button, group, image, kit, label, middle, panel, paper, pictureBox, ribbon } from '../../kit';

/**
 * The paper and the limit for the ribbon both need this width; with different values the title
 * could run into the close button.
 */
const WIDTH = 500;

/**
 * The rays come before the card and so shine from behind it. Both have their middle at x 330,
 * since 225 + 210 / 2 = 330.
 */
export default paper({ width: WIDTH, height: 560, close: 'buttonClose', isParty: true }, [
  ribbon('发现了新的合成材料', { y: -30, maxWidth: besideClose(WIDTH) }),
  image(kit('rays'), { ...middle, x: 330, y: 220, width: 330, height: 330 }),
  panel('card_gold', { width: 210, height: 250, x: 225, y: 92 }, [
    pictureBox(170, 170, { name: 'spriteIcon', x: 20, y: 14 }),
    label('名字', 'name', 190, { name: 'labelName', x: 10, y: 196, height: 38 }),
  ]),
  group({ name: 'nodeSpine', x: 116, y: 392, scale: 0.9 }),
  button('去合成', { name: 'buttonGo', textName: 'labelGo', width: 220, x: 250, y: 472 }),
]);
