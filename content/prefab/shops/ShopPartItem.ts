/** A part in the part shop: one card with its price, and one for the day's sale. Code shows one of the two. */
import { box, hidden, holding, image, label, partCard, sprite } from '../../kit';

const CELL = { width: 136, height: 184 };
const RIBBON = 58;
const corner = { x: 0, y: -2 };
const discount = label('5折', 'buttonSmall', RIBBON, { name: 'labelSell', y: 11, height: 30, fontSize: 18 });

export default box(CELL, [
  partCard({
    name: 'nodeNormal',
    ...CELL,
    icon: 'spriteIcon',
    stars: 'layoutStar',
    price: { row: 'layoutCost', icon: 'spriteCost', count: 'labelCost' },
    selected: 'spriteFocus',
  }),
  hidden(
    partCard({
      name: 'nodeSpe',
      ...CELL,
      frame: 'card_gold',
      icon: 'spriteSpeIcon',
      stars: 'layoutSpeStar',
      price: { row: 'layoutSpeCost', icon: 'spriteSpeCost', count: 'labelSpeCost' },
      oldPrice: { row: 'layoutSpeCostOrigin', icon: 'spriteSpeCostOrigin', count: 'labelSpeCostOrigin' },
      selected: 'spriteSpeFocus',
      over: [
        hidden(holding(sprite(RIBBON, RIBBON, { name: 'spriteSell', ...corner }), [discount])),
        hidden(image('res/ui/pnl_shop_part/s0.png', { name: 'spriteSell0', width: RIBBON, height: RIBBON, ...corner })),
      ],
    }),
  ),
]);
