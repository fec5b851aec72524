/** A princess in the list: her card and her name, and the reason why she is not here yet. */
import { adFlag, box, group, image, kit, label, middle, pictureBox, plate, TICK } from '../../kit';
import { CARD } from '../../shoes/portraits';

const CELL = { width: 168, height: 232 };
const X = CELL.width / 2;
/**
 * The middle of the card, so that its top is at 6. The ring is 4 larger on each side and therefore
 * starts at 2.
 */
const Y = CARD.height / 2 + 6;

/**
 * None of the marks is wrapped in hidden, so code has to hide those that don't apply. The ad flag
 * comes last and lies over the lock in the same corner. The unlock group stands on the middle
 * line, so its ribbon runs from -72 to 72.
 */
export default box(CELL, [
  pictureBox(CARD.width, CARD.height, { name: 'spriteRoleHead', ...middle, x: X, y: Y }),
  box({ name: 'spriteFocus', width: CARD.width + 8, height: CARD.height + 8, x: X - CARD.width / 2 - 4, y: 2 }, [
    image(kit('card_ring'), { width: CARD.width + 8, height: CARD.height + 8 }),
    image(TICK, { x: CARD.width - 36, y: -4, width: 46, height: 46 }),
  ]),
  plate('pill', '', 144, 38, { x: X - 72, y: CARD.height - 6, textName: 'labelRoleName', fontSize: 21 }),
  image(kit('flag_new'), { name: 'spriteNew', x: 2, y: -2 }),
  image(kit('card_lock'), { name: 'spriteLock', x: CELL.width - 52, width: 50, height: 50 }),
  group({ name: 'spriteUnlockCount', x: X, y: 112 }, [
    image(kit('flag_pink'), { x: -72, width: 144, height: 34 }),
    label('', 'caption', 136, { name: 'labelUnlockCount', x: -68, y: 1, height: 30, fontSize: 18 }),
  ]),
  adFlag(46, { name: 'spriteAdvUnlock', x: CELL.width - 50, y: 2 }),
]);
