/** The postcard is also a button. The channel may need a button over the whole screen, behind all others. */
import { box, button, dialog, hidden, label, largestScreen, pressable, tappable } from '../../kit';
import { buttonPlace, INNER_WIDTH, noThanks, postcard, thanksGifts } from './offer';

const WORDS = '有机会获取兑换码礼包和Zelvana最新资讯哦！\n更有机会获得Zelvana娃娃实物哦！';

export default dialog({
  title: '关注官方账号',
  close: 'buttonClose',
  // Larger than the dialog, which has no edges of the screen.
  under: [hidden(tappable(box({ name: 'buttonFullScreen', ...largestScreen })))],
  body: [
    pressable(postcard('follow', { name: 'buttonFollow1' }), 1.02),
    label(WORDS, 'body', INNER_WIDTH, { wordWrap: true, height: 60, fontSize: 19 }),
    thanksGifts,
    buttonPlace([
      button('关注快手', { name: 'buttonFollowKuaiShou', tone: 'lilac', width: 200 }),
      button('关注领取', { name: 'buttonFollow', textName: 'labelFollow', width: 200 }),
    ]),
  ],
  over: [noThanks],
});
