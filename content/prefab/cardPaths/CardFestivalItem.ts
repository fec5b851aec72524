/** A festival card that the player may choose. */
import { box, buttonFace, cardFace, cardHeight, hidden, plate } from '../../kit';

const CARD = 224;
/**
 * The tip, the button and the cell are all measured from this, so a change of the card's width
 * moves them along. The tip starts 2 above the card's lower edge, at 34 + HEIGHT.
 */
const HEIGHT = cardHeight(CARD);

export default box({ width: 268, height: HEIGHT + 126 }, [
  cardFace({ name: 'boxMyCard1', width: CARD, x: 22, y: 34 }),
  plate('pill', '', 130, 34, {
    name: 'nodeOwnTips',
    x: 69,
    y: HEIGHT + 32,
    textName: 'labelOwnTips',
    style: 'note',
    fontSize: 19,
  }),
  hidden(buttonFace('领 取', { name: 'boxGet', size: 'small', x: 134, y: HEIGHT + 98, width: 140 })),
]);
