/** A character who can walk in a show. */
import { adFlag, box, hidden, image, kit, label, panel, row, sprite } from '../../kit';

export default box({ width: 130, height: 146 }, [
  panel('card', { name: 'spriteBtn', width: 118, height: 134, x: 6, y: 6 }, [
    hidden(panel('card_on', { name: 'spriteFocus', width: 118, height: 134 })),
    sprite(104, 104, { name: 'spriteHead', x: 7, y: 12 }),
    hidden(image(kit('card_lock'), { name: 'spriteLock', x: 82, y: 2, width: 36, height: 36 })),
    hidden(
      panel('pill', { name: 'spriteBtnFairy', width: 104, height: 36, x: 7, y: 94 }, [
        row({ x: 8, y: 3, gap: 4 }, [
          adFlag(28, { name: 'spriteAdFlag' }),
          label('试用', 'name', 52, { fontSize: 21, height: 30 }),
        ]),
      ]),
    ),
  ]),
]);
