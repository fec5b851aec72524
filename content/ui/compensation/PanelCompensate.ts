import { dialog } from '../../kit';
import { excuse, type Gift, giftRow, lastGift, WIDTH } from './pieces';

const gifts: readonly Gift[] = [
  { icon: 'role', title: '获得7个仙子娃娃' },
  { icon: 'suit', title: '获得5套精美套装' },
  { icon: 'friends', title: '获得全部拍档图鉴', note: '(不包含最新拍档)' },
  { icon: 'dance', title: '获得全部舞步预览', note: '(不包含最新舞步)' },
];

export default dialog({
  title: '补偿礼包',
  width: WIDTH,
  close: 'buttonClose',
  body: [
    excuse,
    ...gifts.map((gift, index) => giftRow(index + 1, { ...gift, ad: '看视频', isCounted: true })),
    lastGift(666, 88888, '领取4个档位所有补偿，额外赠送大礼包'),
  ],
});
