/** A character in a list with four on each shelf. The first entry of a row contains the shelf. */
import { adStrip, box, image, kit, label, middle, panel, pictureBox } from '../../kit';

const CELL = { width: 125, height: 152 };
const HEAD = 96;
const ROW = 4 * CELL.width;

export default box(CELL, [
  panel('row', { name: 'spriteBar', width: ROW - 8, height: 42, x: 4, y: 102 }),
  pictureBox(HEAD, HEAD, { name: 'spriteHead', ...middle, x: CELL.width / 2, y: 56 }),
  image(kit('card_ring'), { name: 'spriteFocus', x: 8, y: 2, width: 109, height: 109 }),
  image(kit('card_lock'), { name: 'spriteLocked', x: 84, y: 2, width: 36, height: 36 }),
  label('', 'name', CELL.width - 10, { name: 'labelName', x: 5, y: 108, height: 32, fontSize: 20 }),
  // It does not cover her face. A tap on her head does the same.
  adStrip('试用', 106, { name: 'spriteBtnFairy', x: CELL.width / 2, y: 94, ...middle }),
]);
