/** A rare part with its stars and its price. The whole card is tapped. */
import { GOODS_CARD, GOODS_FOOT, goodsCard, image, kit, label, middleRow, soldOut, sprite } from '../../kit';

const star = image(kit('star_on'), { width: 24, height: 24 });

export default goodsCard({
  name: 'bg',
  frame: 'card_gold',
  scaleX: 0.9,
  scaleY: 0.9,
  caption: label('', 'name', GOODS_CARD.width, { name: 'name', fontSize: 21, height: 40 }),
  over: [
    middleRow({ name: 'stars', gap: 0, x: GOODS_FOOT.x, y: 112 }, [star, star, star, star, star]),
    sprite(44, 44, { name: 'costIcon', x: 22, y: GOODS_FOOT.y - 24 }),
    label('', 'count', 80, { name: 'price', x: 68, y: GOODS_FOOT.y - 22, fontSize: 28, align: 'left' }),
    soldOut('已拥有', 'tipText'),
  ],
});
