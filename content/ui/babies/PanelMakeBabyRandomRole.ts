/** The random choice of the second parent. */
import { picture } from '../../babies/views';
import { box, button, group, image, label, middleRow, panel, paper, rays, ribbon, sprite } from '../../kit';

/**
 * One size for the dark shape and the real portrait, so that the face exactly replaces the shape.
 */
const PORTRAIT = 230;
/**
 * 250 is half the width of the paper, so x is 250 - 115 = 135. The middle of the portrait is then
 * at 250, 211, the same point from which the rays of the panel spread.
 */
const here = { x: 250 - PORTRAIT / 2, y: 96 };

/**
 * Start, stop and the row of buttons share one place, because each belongs to another step of the
 * choice. The row has room for two buttons: 2 * 196 + 20 = 412 fits into the 500 of the paper,
 * three would need 628.
 */
export default paper({ width: 500, height: 560 }, [
  ribbon('谁来当搭档？', { y: -30, width: 340 }),
  panel('card_sky', { width: 400, height: 290, x: 50, y: 66 }, [rays({ x: 200, y: 145, scale: 0.6, alpha: 0.7 })]),
  box({ name: 'nodeRoleBlack', width: PORTRAIT, height: PORTRAIT, ...here }, [
    image(picture('somebody'), { width: PORTRAIT, height: PORTRAIT }),
  ]),
  sprite(PORTRAIT, PORTRAIT, { name: 'imageRole', ...here }),
  label('', 'name', 360, { name: 'labelCountDown', x: 70, y: 372, height: 40 }),
  group({ x: 250, y: 466 }, [
    button('开始选择', { name: 'buttonStart', size: 'large', width: 250 }),
    button('选好啦', { name: 'buttonStop', size: 'large', width: 250 }),
    middleRow({ name: 'layoutBtns', gap: 20, y: -42 }, [
      button('重新选择', { name: 'buttonReselect', tone: 'lilac', size: 'large', width: 196 }),
      button('重新选择', { name: 'buttonReselectAd', tone: 'gold', size: 'large', width: 196, flag: true }),
      button('开始制作', { name: 'buttonMake', size: 'large', width: 196 }),
    ]),
  ]),
]);
