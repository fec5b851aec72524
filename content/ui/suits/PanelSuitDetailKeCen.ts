/*
 * Shows the parts of one suit with a note and a button that starts hidden.
 */
import { button, hidden } from '../../kit';
import { BUTTONS, note, partsBelow, preview, SUIT_PART } from './stage';

export default preview({
  title: '柯岑专属套装',
  below: partsBelow(SUIT_PART, 2, [
    note('上课就能得到哦！'),
    hidden(button('再玩一次', { name: 'buttonSure', width: 220, ...BUTTONS })),
  ]),
});
