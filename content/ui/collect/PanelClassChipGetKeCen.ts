/*
 * Offers a piece in the shared classmate dialog, with one button to give it up and one with the
 * video sign to take it. The rays come first, so nodeEffect and the piece are in front of them.
 */
import { button, group, image, kit, middle, pictureBox } from '../../kit';
import { BUTTONS_Y } from './chipDialog';
import { classmateDialog, coloredWords } from './classmateDialog';

export default classmateDialog(14, '获得碎片', [
  image(kit('rays'), { ...middle, width: 340, height: 340 }),
  group({ name: 'nodeEffect' }),
  pictureBox(196, 228, { name: 'spriteChip', ...middle }),
  ...coloredWords(158),
  button('放弃碎片', { name: 'buttonCancel', tone: 'lilac', width: 200, y: BUTTONS_Y }),
  button('领取碎片', { name: 'buttonYes', sign: 'video', width: 214, y: BUTTONS_Y }),
]);
