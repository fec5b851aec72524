/** One of the player's cards in the hub. Code scales the card, and puts the glow of an evolved card around it. */
import { box, cardFace, cardHeight, middle } from '../../kit';

const WIDTH = 202;

export default box({ width: 220, height: 420 }, [
  box({ name: 'boxCard', width: WIDTH, height: cardHeight(WIDTH), ...middle, x: 110, y: 216 }, [
    cardFace({ name: 'card', width: WIDTH }),
  ]),
]);
