/** The head of a character in the choice of a chip, and the tick on those whom the player already has. */
import { box, hidden, image, panel, sprite, TICK } from '../../kit';

const CARD = { width: 114, height: 114 };

export default box({ width: 126, height: 126 }, [
  panel('card', { name: 'buttonItem', ...CARD, x: 6, y: 4 }, [
    hidden(panel('card_on', { name: 'spriteClick', ...CARD })),
    sprite(96, 96, { name: 'spriteRoleHead', x: 9, y: 8 }),
    hidden(image(TICK, { name: 'spriteTip', x: 68, y: 66, width: 42, height: 42 })),
  ]),
]);
