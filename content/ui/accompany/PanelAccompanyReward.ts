/** The three suits of those who keep others company. */
import { button, dialog, image, label, panel, progress } from '../../kit';

const ROW = { width: 456, height: 176 } as const;
const SUITS = [
  ['RuanXiao', 25],
  ['NRDT', 9],
  ['ZKHD', 8],
] as const;

export default dialog({
  title: '陪伴奖励',
  width: 520,
  close: 'buttonClose',
  body: SUITS.map(([name, suit]) =>
    panel('card', ROW, [
      image(`res/icon/suitPosed/${suit}.png`, { x: 20, y: 8, width: 112, height: 160 }),
      progress(270, 'pink', { name: `barMaskSuit${name}`, x: 160, y: 40 }),
      label('0/0', 'count', 270, { name: `labelSuitProgress${name}`, x: 160, y: 38, height: 34 }),
      button('查看套装', { name: `buttonDetailSuit${name}`, size: 'small', width: 190, x: 295, y: 118 }),
    ]),
  ),
});
