/** A suit for four ads. Code fills the four cards with some of its parts. */
import { called, column, panel, sprite } from '../../kit';
import { lotteryOffer } from './lotteryOffer';

const SIZE = 98;
const card = called(
  'item',
  panel('card_gold', { width: SIZE, height: SIZE }, [called('icon', sprite(82, 82, { x: 8, y: 6 }))]),
);

export default lotteryOffer({
  origin: -34,
  refuseX: 190,
  adX: 406,
  adText: '0/4',
  banner: [304, 92],
  parts: column({ name: 'partList', gap: 6, x: 378, y: 22 }, [card, card, card, card]),
});
