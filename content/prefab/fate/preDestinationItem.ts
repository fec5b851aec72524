/** One of the characters whom the fate test can find. */
import { box, hidden, label, panel, sprite } from '../../kit';

const CARD = { width: 156, height: 242 };

export default box({ width: 164, height: 250 }, [
  panel('card_pink', { ...CARD, x: 4, y: 4 }, [
    sprite(148, 212, { name: 'imageBg', x: 4, y: 3 }),
    panel('pill', { width: 140, height: 38, x: 8, y: 196 }, [
      label('', 'name', 128, { name: 'textName', x: 6, y: 3, height: 32, fontSize: 19 }),
    ]),
    hidden(
      panel('card_gold', { name: 'owned', width: 76, height: 36, x: 74, y: 164 }, [
        label('已拥有', 'name', 70, { x: 3, y: 3, height: 28, fontSize: 17 }),
      ]),
    ),
  ]),
]);
