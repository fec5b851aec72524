/** A kind of baby in the book. */
import { box, image, panel, sprite, TICK } from '../../kit';

const CARD = { width: 146, height: 172 };

export default box({ width: CARD.width + 8, height: CARD.height + 8 }, [
  panel('card', { ...CARD, x: 4, y: 4 }, [
    sprite(120, 148, { name: 'imageIcon', x: 13, y: 10 }),
    image(TICK, { name: 'owend', x: 104, y: 6 }),
  ]),
]);
