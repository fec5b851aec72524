/*
 * Thanks the player for a design and offers a part, to be taken or given up.
 */
import { button, image, kit, middle, paper, pictureBox, plate, ribbon } from '../../kit';

const width = 500;
const height = 570;

/**
 * The paper has no close button, so these two buttons are the ways out. The shine comes before the
 * part to lie behind it.
 */
export default paper({ width, height }, [
  ribbon('送给你的礼物', { top: -26 }),
  image('res/icon_head/r34.png', { x: 26, y: 74, width: 160, height: 160 }),
  plate('card', '谢谢你帮我\n设计衣服，\n这是我的谢礼！', 272, 138, { x: 200, y: 84, style: 'body', wordWrap: true }),
  image(kit('shine'), { x: width / 2, y: 352, width: 230, height: 216, ...middle }),
  pictureBox(160, 160, { name: 'spritePart', x: width / 2, y: 350, ...middle }),
  button('放 弃', { name: 'buttonCancel', tone: 'lilac', x: 138, y: height - 76, width: 190 }),
  button('获取', { name: 'buttonAdv', tone: 'gold', x: 362, y: height - 76, width: 190, flag: true }),
]);
