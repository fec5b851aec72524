import { giftOffer } from './giftOffer';

export default giftOffer({
  title: '订阅有礼',
  card: 'subscribe',
  words: '成功订阅可获得以下奖励：',
  buttonWords: '订 阅',
});
