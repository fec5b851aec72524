/** A card that was won, in a list of three columns. */
import { box, cardFace } from '../../kit';

export default box({ width: 176, height: 270 }, [cardFace({ name: 'boxCard', width: 156, x: 10, y: 24 })]);
