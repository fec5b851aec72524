/*
 * Shows the name of an event on a debug picture, with a small button at its right edge, halfway
 * down.
 */
import { holding, image } from '../../kit';
import { editorLabel } from '../../ui/editors/parts';

const SIZE = { width: 200, height: 40 };

export default holding(image('res/debug/c2_png.png', SIZE), [
  editorLabel('事件名', SIZE.width - 8, { name: 'labelName', x: 4, height: SIZE.height, wordWrap: true }),
  image('res/debug/btn01.png', { name: 'buttonClose', width: 20, height: 20, right: 3, centerY: 0 }),
]);
