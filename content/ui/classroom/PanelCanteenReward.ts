/** The result of canteen duty. */
import { button, group, image, label, panel, paper, rays, ribbon, sprite } from '../../kit';

/**
 * Ends at 76 + 64 = 140, just before spriteRate begins at 145.
 */
const caption = (text: string, y: number) =>
  label(text, 'note', 64, { x: 76, y, height: 32, fontSize: 20, align: 'left' });

/**
 * Things line up around x 250, half the width: nodeSpine at 50 + 200, spriteRate at 145 + 105.
 * nodeSpine follows the plate picture, so its figure is drawn in front.
 */
export default paper({ width: 500, height: 600 }, [
  ribbon('值日结束', { y: -30, width: 310 }),
  panel('card_sky', { width: 400, height: 300, x: 50, y: 70 }, [
    rays({ x: 200, y: 150, scale: 0.6, alpha: 0.7 }),
    image('res/ui/pnl_canteen/plate.png', { x: 122, y: 244 }),
    group({ name: 'nodeSpine', x: 200, y: 276 }),
  ]),
  caption('姓名', 381),
  caption('表现', 439),
  label('', 'name', 300, { name: 'labelName', x: 100, y: 378, height: 38 }),
  sprite(210, 85, { name: 'spriteRate', x: 145, y: 412 }),
  button('领取奖励', { name: 'buttonSure', textName: 'labelSure', width: 230, x: 250, y: 540 }),
]);
