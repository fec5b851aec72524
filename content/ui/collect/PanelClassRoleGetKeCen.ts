/*
 * Shows a board of pieces and coloured words in the classmate dialog. Its one button sits 8 below
 * the usual BUTTONS_Y.
 */
import { button } from '../../kit';
import { BUTTONS_Y } from './chipDialog';
import { classmateDialog, coloredWords, ownBoard } from './classmateDialog';

export default classmateDialog(14, '柯岑契约', [
  ownBoard(4, 'res/ui/pnl_class_role_get/kecen', 0.7),
  ...coloredWords(124),
  button('立即前往', { name: 'buttonGo', size: 'large', width: 280, textName: 'labelBtn', y: BUTTONS_Y + 8 }),
]);
