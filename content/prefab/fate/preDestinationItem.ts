/** One of the characters whom the fate test can find. */
import { box, hidden, panel, plate, sprite } from '../../kit';

const CARD = { width: 156, height: 242 };

export default box({ width: 164, height: 250 }, [
  panel('card_pink', { ...CARD, x: 4, y: 4 }, [
    sprite(148, 212, { name: 'imageBg', x: 4, y: 3 }),
    plate('pill', '', 140, 38, { x: 8, y: 196, textName: 'textName', fontSize: 19 }),
    hidden(plate('card_gold', '已拥有', 76, 36, { name: 'owned', x: 74, y: 164, fontSize: 17 })),
  ]),
]);
