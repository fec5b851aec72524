import { button, dialog } from '../../kit';
import { postcard, promise, thanksGifts } from './offer';

export default dialog({
  title: '好评有礼',
  tone: 'lilac',
  close: 'buttonClose',
  body: [postcard('invite'), promise('给游戏评分即可领取'), thanksGifts],
  buttons: [button('立即评分', { name: 'buttonToGo', textName: 'labelBtnName', width: 240 })],
});
