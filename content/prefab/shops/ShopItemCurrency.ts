/** A pack of the shop, or one of the cat's goods. Code shows one of its two buttons, or the mark "sold out". */
import { button, GOODS_CARD, GOODS_FOOT, goodsCard, hidden, label, palette, soldOut } from '../../kit';

const inFoot = { size: 'small', width: 150, ...GOODS_FOOT } as const;

export default goodsCard({
  caption: label('', 'count', GOODS_CARD.width, { name: 'count', fontSize: 28, height: 36, color: palette.berry }),
  over: [
    hidden(button('免费领取', { name: 'buttonAdv', sign: 'video', ...inFoot })),
    button('20购买', { name: 'buttonBuy', textName: 'price', cost: 'diamond', costName: 'spriteCost', ...inFoot }),
    soldOut('已购买', 'activeTip'),
  ],
});
