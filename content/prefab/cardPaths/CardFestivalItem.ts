/** A festival card that the player may choose. */
import { box, buttonFace, cardFace, cardHeight, hidden, label, panel } from '../../kit';

const CARD = 224;
const HEIGHT = cardHeight(CARD);

export default box({ width: 268, height: HEIGHT + 126 }, [
  cardFace({ name: 'boxMyCard1', width: CARD, x: 22, y: 34 }),
  panel('pill', { name: 'nodeOwnTips', width: 130, height: 34, x: 69, y: HEIGHT + 32 }, [
    label('', 'note', 120, { name: 'labelOwnTips', x: 5, y: 3, height: 28, fontSize: 19 }),
  ]),
  hidden(buttonFace('领 取', { name: 'boxGet', size: 'small', x: 134, y: HEIGHT + 98, width: 140 })),
]);
