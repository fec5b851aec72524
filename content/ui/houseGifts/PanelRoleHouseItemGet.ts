/** A box that opens, and the gift that comes out of it. */
import {
  box,
  button,
  celebration,
  group,
  halo,
  image,
  middle,
  pictureBox,
  plate,
  ribbon,
  root,
  roundButton,
  tappable,
} from '../../kit';

const CENTRE = 260;

/**
 * The area to tap has no picture of its own. It comes after the box and the gift, so it is in
 * front of them, and has to be out of the way once the box is open. Both buttons for taking the
 * gift are at the same place, so only one of them may be visible. The lid's y counts from its
 * group at 340, not from the top of the board.
 */
export default root([
  celebration(40),
  box({ name: 'bg', width: 520, height: 760, ...middle, centerX: 0, centerY: 0 }, [
    halo({ x: CENTRE, y: 340 }),
    // The lid flies up to y -150.
    group({ x: CENTRE, y: 340 }, [
      image('res/ui/pnl_house_gifts/lid.png', { name: 'imageBoxTop', ...middle, y: 96 }),
      image('res/ui/pnl_house_gifts/box.png', { x: -145, y: 118 }),
    ]),
    pictureBox(216, 216, { name: 'imageItemIcon', x: CENTRE, y: 352, ...middle }),
    ribbon('棉花糖机', { name: 'spriteItemNameBg', textName: 'labelItemName', width: 330, y: 470 }),
    plate('card_gold', '谢谢你为娃娃屋辛苦打扫，\n接受礼物吧！', 440, 108, {
      name: 'spriteBoxName',
      x: CENTRE - 220,
      style: 'body',
      wordWrap: true,
    }),
    tappable(box({ name: 'buttonOpenGiftBox', width: 290, height: 290, x: CENTRE, y: 510, ...middle })),
    button('领取', { name: 'buttonAdv', size: 'large', sign: 'video', width: 230, x: CENTRE, y: 736 }),
    button('领 取', { name: 'buttonGet', size: 'large', width: 230, x: CENTRE, y: 736 }),
    roundButton('close', { name: 'buttonClose', x: 496, y: 40 }),
  ]),
]);
