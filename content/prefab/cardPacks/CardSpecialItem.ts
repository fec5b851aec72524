/** A card that can be bought with special draws, with its button below. */
import { box, button, cardFace, hidden, label } from '../../kit';

const CELL = { width: 190, height: 340 };

export default box(CELL, [
  cardFace({ name: 'card', width: 166, x: 12, y: 16 }),
  label('我没有', 'onNight', CELL.width, { name: 'labelOwnTips', y: 264, height: 30, fontSize: 20 }),
  hidden(button('领 取', { name: 'buttonGet', size: 'small', width: 130, x: CELL.width / 2, y: 316 })),
]);
