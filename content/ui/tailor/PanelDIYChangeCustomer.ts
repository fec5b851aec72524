/*
 * Asks whether to change the customer, with her picture, her plea and the reward that would be
 * lost.
 */
import { button, image, kit, middle, paper, pictureBox, plate, ribbon } from '../../kit';

const width = 500;
const height = 560;

/**
 * The buttons are at 250 - 112 and 250 + 112, and their y follows the height: 560 - 76 = 484.
 */
export default paper({ width, height, close: 'buttonClose' }, [
  ribbon('提示', { top: -26 }),
  pictureBox(232, 332, { name: 'imageRole', x: 118, y: 244, ...middle }),
  plate('card', '帮她设计衣服，可以获得奖励哦！\n真的要换顾客吗？', 266, 146, {
    x: 206,
    y: 72,
    style: 'body',
    fontSize: 23,
    wordWrap: true,
  }),
  image(kit('shine'), { x: 340, y: 316, width: 206, height: 194, ...middle }),
  pictureBox(142, 142, { name: 'spriteIcon', x: 340, y: 316, ...middle }),
  button('取 消', { name: 'buttonNo', x: 138, y: height - 76, width: 190 }),
  button('确 定', { name: 'buttonYes', tone: 'lilac', x: 362, y: height - 76, width: 190 }),
]);
