import { giftOffer } from './giftOffer';

export default giftOffer({
  title: '下载有礼',
  tone: 'lilac',
  card: 'download',
  words: '下载完整版，领取以下奖励',
  buttonWords: '下载',
});
