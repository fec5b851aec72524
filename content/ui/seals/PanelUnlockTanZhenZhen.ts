import { box, hidden, image, label } from '../../kit';
import { condition, contractInfo, keyBar, nodeCenter, page, title, WIDTH } from './page';

export default page({
  place: 'res/ui/seals/memoryClouds.jpg',
  scene: [
    nodeCenter,
    box({ name: 'textTips', width: 460, height: 34, centerX: 0, bottom: 254 }, [
      label('打破虚假记忆，唤醒蓁蓁', 'onNight', 460),
    ]),
    // The bubble grows out of its tail, which points to the bottom left.
    box({ name: 'nodeBubble', width: 190, height: 96, anchorY: 1, centerX: 190, centerY: -250 }, [
      image('res/ui/seals/bubble.png', { width: 190, height: 112 }),
      label('好困呀……这是我的回忆吗？', 'body', 166, { x: 12, y: 8, height: 74, fontSize: 20, wordWrap: true }),
    ]),
  ],
  titles: [
    hidden(title('沉睡的蓁蓁', { name: 'spriteTitleUnlock', tone: 'lilac' })),
    hidden(title('蓁蓁醒来啦', { name: 'spriteTitleContract' })),
  ],
  cards: [
    keyBar('tanzhenzhen_key', 'pink'),
    hidden(
      condition({ picture: 'phone', words: '完成客人的委托，就能得到钥匙！', button: 'buttonToEntrust', go: '去委托' }),
    ),
    contractInfo(label('谢谢你唤醒了我，我们做好朋友吧！', 'name', WIDTH, { height: 40 })),
  ],
});
