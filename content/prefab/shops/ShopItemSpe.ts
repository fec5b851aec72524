/** A rare part with its stars and its price. The whole card can be tapped. */
import { GOODS_CARD, GOODS_FOOT, goodsCard, label, soldOut, sprite, stars } from '../../kit';

export default goodsCard({
  name: 'bg',
  frame: 'card_gold',
  scale: 0.9,
  caption: label('', 'name', GOODS_CARD.width, { name: 'name', fontSize: 21, height: 40 }),
  over: [
    stars('stars', 24, { x: GOODS_FOOT.x, y: 112 }),
    sprite(44, 44, { name: 'costIcon', x: 22, y: GOODS_FOOT.y - 24 }),
    label('', 'count', 80, { name: 'price', x: 68, y: GOODS_FOOT.y - 22, fontSize: 28, align: 'left' }),
    soldOut('已拥有', 'tipText'),
  ],
});
