/** A customer in the book of the nail shop, with the button that calls her in. */
import { box, button, icon, image, label, panel, sprite } from '../../kit';

const CARD = { width: 232, height: 236 };

export default box({ width: CARD.width + 14, height: CARD.height + 12 }, [
  panel('card_pink', { name: 'imageBg', ...CARD, x: 7, y: 4 }, [
    sprite(112, 112, { name: 'imageIcon', x: 14, y: 14 }),
    label('', 'name', 100, { name: 'labelStageName', x: 126, y: 30, height: 36, fontSize: 23 }),
    label('未光顾', 'name', 100, { name: 'labelState', x: 126, y: 76, height: 30, fontSize: 20 }),
    // It is visible while the customer waits and needs no button.
    image(icon('nails'), { x: CARD.width / 2 - 40, y: CARD.height - 98, width: 80, height: 80 }),
    button('邀 请', {
      name: 'buttonAdv',
      tone: 'gold',
      width: 180,
      x: CARD.width / 2,
      y: CARD.height - 54,
      flag: true,
    }),
  ]),
]);
