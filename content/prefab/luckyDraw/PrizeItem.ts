/** An offer in the exchange of points: its picture, and the price or a mark that it was taken. */
import { box, group, hidden, icon, image, label, middle, panel, pictureBox } from '../../kit';

/**
 * It leaves 6 free on each side of the cell: 234 + 12 = 246 and 218 + 12 = 230.
 */
const CARD = { width: 234, height: 218 };

/**
 * The price and the mark for a taken offer are groups with the same origin, on the middle line of
 * the card. Their plates start at -75 and are 150 wide, so they are centred there. Only the price
 * shows at first, and code has to swap the two.
 */
export default box({ width: 246, height: 230 }, [
  panel('card', { name: 'bg', ...CARD, x: 6, y: 6 }, [
    pictureBox(104, 104, { name: 'icon', x: CARD.width / 2, y: 64, ...middle }),
    label('', 'name', CARD.width - 20, { name: 'rewardName', x: 10, y: 118, height: 36, fontSize: 23 }),
    group({ name: 'nodePrice', x: CARD.width / 2, y: 160 }, [
      panel('pill', { width: 150, height: 46, x: -75 }),
      image(icon('star'), { name: 'costIcon', x: -76, y: -4, width: 54, height: 54 }),
      label('', 'count', 88, { name: 'price', x: -22, y: 7, height: 32, fontSize: 24, align: 'left' }),
    ]),
    hidden(
      group({ name: 'nodeFinish', x: CARD.width / 2, y: 160 }, [
        panel('well', { width: 150, height: 46, x: -75 }),
        label('已兑换', 'name', 140, { x: -70, y: 6, height: 34, fontSize: 22 }),
      ]),
    ),
  ]),
]);
