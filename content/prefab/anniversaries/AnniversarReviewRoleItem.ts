/** A character who may be the favourite. */
import { box, hidden, label, panel, sprite } from '../../kit';

/**
 * The hidden highlight takes the same size as the card, so it covers it exactly. The cell adds 12
 * to each measure: 6 + 154 + 6 = 166 across.
 */
const CARD = { width: 154, height: 250 };

export default box({ width: 166, height: 262 }, [
  panel('card', { name: 'btnClick', ...CARD, x: 6, y: 4 }, [
    hidden(panel('card_on', { name: 'spriteClick', ...CARD })),
    sprite(138, 197, { name: 'spriteIcon', x: 8, y: 10 }),
    hidden(sprite(64, 32, { name: 'testFlag', x: 84, y: 8 })),
    label('', 'name', 140, { name: 'lanelName', x: 7, y: 208, height: 34, fontSize: 22 }),
  ]),
]);
