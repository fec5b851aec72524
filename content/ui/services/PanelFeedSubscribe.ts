import { button, dialog } from '../../kit';
import { buttonPlace, giftCard, postcard, promise, rewardedMark } from './offer';

export default dialog({
  title: '订阅推荐',
  close: 'buttonClose',
  body: [
    postcard('feed'),
    promise('订阅抖音推荐可获得'),
    giftCard('item1', 'itemAmount1'),
    buttonPlace([
      button('订 阅', { name: 'buttonSub', width: 240 }),
      button('领 取', { name: 'buttonReceive', width: 240, tone: 'gold' }),
      rewardedMark('spriteRewarded'),
    ]),
  ],
});
