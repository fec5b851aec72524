import { button, dialog, label, slot } from '../../kit';

export default dialog({
  title: '购买',
  close: 'buttonClose',
  body: [slot('spriteIcon', 170, 'card_pink'), label('', 'body', 390, { name: 'descLabel', height: 40 })],
  buttons: [
    button('取 消', { name: 'buttonNo', tone: 'lilac', width: 180 }),
    button('购 买', { name: 'buttonYes', tone: 'mint', width: 180, cost: 'coin', costName: 'spriteCost' }),
  ],
});
