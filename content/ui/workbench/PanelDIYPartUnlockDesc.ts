/*
 * Shows what must be done to get a part for free, and how far the player has come. The condition,
 * the count and both pictures are in named nodes, to be filled in from outside.
 */
import { button, image, kit, label, middle, panel, paper, pictureBox, plate, progress, ribbon } from '../../kit';

const width = 500;
const height = 620;

/**
 * The shine and the part share the middle at 346, 292, so they must move together.
 */
export default paper({ width, height, close: 'buttonClose' }, [
  ribbon('达成要求免费领', { top: -26 }),
  pictureBox(242, 350, { name: 'imageRole', x: 120, y: 256, ...middle }),
  plate('card', '帮我设计3次', 254, 76, { x: 218, y: 70, textName: 'labelCondition', style: 'body' }),
  image(kit('shine'), { x: 346, y: 292, width: 260, height: 246, ...middle }),
  pictureBox(210, 210, { name: 'spritePart', x: 346, y: 292, ...middle }),
  panel('row', { x: 32, y: 440, width: width - 64, height: 74 }, [
    label('设计次数：', 'body', 130, { x: 10, y: 16, height: 42 }),
    progress(270, 'pink', { name: 'progress', countName: 'labelCount', x: 140, y: 20, height: 34 }),
  ]),
  button('确 定', { name: 'buttonOk', x: width / 2, y: height - 60, width: 210 }),
]);
