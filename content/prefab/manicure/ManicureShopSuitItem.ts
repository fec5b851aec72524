/** A suit of the nail shop. Its hand points down behind the plate with the name. */
import { box, group, label, panel, progress } from '../../kit';

const CARD = { width: 232, height: 262 };
const PLATE = { width: 216, height: 78 };

export default box({ width: CARD.width + 14, height: CARD.height + 12 }, [
  panel('card_pink', { name: 'nodeBox', ...CARD, x: 7, y: 4 }, [
    box({ name: 'stillHand', ...CARD }, [group({ name: 'nodeAvatar', x: CARD.width / 2, y: 112 })]),
    panel('card', { ...PLATE, x: 8, y: CARD.height - PLATE.height - 8 }, [
      label('', 'name', PLATE.width - 20, { name: 'suitName', x: 10, y: 7, fontSize: 24 }),
      progress(PLATE.width - 36, 'pink', { name: 'barMask', countName: 'barValue', x: 18, y: 42, height: 26 }),
    ]),
  ]),
]);
