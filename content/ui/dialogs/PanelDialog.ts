import { button, dialog, group, hidden, label, rabbit } from '../../kit';

export default dialog({
  title: '提示',
  close: 'buttonClose',
  body: [label('', 'body', 390, { name: 'descLabel', wordWrap: true, height: 150 })],
  buttons: [
    button('取 消', { name: 'buttonNo', textName: 'noLabel', tone: 'lilac', width: 180 }),
    button('确 定', { name: 'buttonYes', textName: 'yesLabel', width: 180 }),
  ],
  // The button of the native banner is centred on one of these points.
  over: [
    rabbit,
    hidden(group({ name: 'spriteButtonAd', centerX: 0, bottom: -50 })),
    hidden(group({ name: 'spriteBannerBtn', centerX: 0, bottom: -50 })),
  ],
});
