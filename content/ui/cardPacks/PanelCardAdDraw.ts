/*
 * Offers a free pack of cards in a small dialog, with one button to turn it down and one with a
 * video sign to take it.
 */
import { button, dialog, image, label } from '../../kit';

export default dialog({
  width: 520,
  title: '幸运卡包',
  body: [
    image('res/icon/pack/2.png', { width: 190, height: 190 }),
    label('这个卡包会让你变得更强，快试试看吧！', 'body', 380, { wordWrap: true, height: 84 }),
  ],
  buttons: [
    button('放弃', { name: 'buttonNo', tone: 'lilac' }),
    button('免费领取', { name: 'buttonAd', sign: 'video' }),
  ],
});
