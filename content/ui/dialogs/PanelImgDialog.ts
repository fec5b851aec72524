/*
 * Asks a question below a picture, with its two buttons 105 to either side of the middle.
 */
import { button } from '../../kit';
import { questionWithPicture } from './question';

export default questionWithPicture([
  button('取 消', { name: 'buttonCancel', textName: 'cancelLabel', tone: 'lilac', width: 180, x: -105 }),
  button('确 定', { name: 'buttonYes', textName: 'yesLabel', width: 180, x: 105 }),
]);
