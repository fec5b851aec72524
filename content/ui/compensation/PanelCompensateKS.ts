import { dialog } from '../../kit';
import { excuse, giftRow, lastGift, WIDTH } from './pieces';

export default dialog({
  title: '补偿礼包',
  width: WIDTH,
  close: 'buttonClose',
  body: [
    excuse,
    giftRow(1, { icon: 'role', title: '获得4个可更换的娃娃' }),
    giftRow(2, { icon: 'suit', title: '获得5套精美套装' }),
    giftRow(3, { icon: 'role', title: '获得3个可更换的娃娃', ad: '免费' }),
    giftRow(4, { icon: 'suit', title: '获得2套精美套装', ad: '免费' }),
    lastGift(288, 288888),
  ],
});
