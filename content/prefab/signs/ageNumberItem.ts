/** A key of the age dialog. */
import { box, digits, hidden, image, kit, panel, pressable } from '../../kit';

const KEY = 80;

/**
 * The key's 45, 45 is the middle of the box, which is 10 larger than the key. The ring lies over
 * the digit.
 */
export default box({ width: 90, height: 90 }, [
  pressable(
    panel('card_sky', { name: 'btnClick', width: KEY, height: KEY, x: 45, y: 45 }, [
      digits('0', 'over', KEY, { name: 'labelAge', y: 6, height: 52, fontSize: 42 }),
      hidden(image(kit('card_ring'), { name: 'spriteClick', width: KEY, height: KEY })),
    ]),
  ),
]);
