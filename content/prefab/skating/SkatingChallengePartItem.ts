/*
 * A card with a part's picture, its stars and a note; their places count from the card's corner.
 */
import { box, label, panel, sprite, stars } from '../../kit';

export default box({ width: 142, height: 186 }, [
  panel('card', { width: 134, height: 180, x: 4, y: 3 }, [
    sprite(104, 104, { name: 'spriteIcon', x: 15, y: 8 }),
    stars('layoutStars', 22, { x: 67, y: 116 }),
    label('', 'note', 126, { name: 'labelOwned', x: 4, y: 144, height: 30, fontSize: 20 }),
  ]),
]);
