/** A small photo in the album of the doll's room. */
import { box, hidden, image, kit, panel } from '../../kit';
import { framedRoom } from '../../ui/dressUpRoom/roomPicture';

const CELL = { width: 148, height: 186 };
const paper = { x: 6, y: 5, width: 136, height: 174 };

export default box(CELL, [
  panel('card', paper),
  framedRoom(118, 156, { x: 15, y: 13 }),
  hidden(image(kit('card_ring'), { name: 'select', ...paper })),
]);
