import { box, group, hidden, label, palette } from '../../kit';
import { titles } from '../../trial/cards';
import { condition, contractInfo, keyBar, nodeCenter, page, title, WIDTH } from './page';

/** The first title of the trial that brings a key. */
const { name: aim } = titles.find(({ hasKey }) => hasKey)!;

export default page({
  place: 'res/ui/scene/tent.jpg',
  scene: [
    nodeCenter,
    box({ name: 'nodeTips', width: 460, height: 34, centerX: 0, bottom: 254 }, [
      label('翻开五张心愿牌，唤醒卓芸', 'onNight', 460),
    ]),
  ],
  titles: [
    hidden(title('梦中的卓芸', { name: 'spriteTitleUnlock', tone: 'lilac' })),
    hidden(title('卓芸醒来啦', { name: 'spriteTitleContract' })),
  ],
  cards: [
    keyBar('zhuoyun_key', 'gold'),
    hidden(
      condition({ picture: 'try_game', words: `闯关当上${aim}，\n就能得到钥匙！`, button: 'buttonGo', go: '去闯关' }),
    ),
    contractInfo(
      group({ name: 'nodeLabelContract', x: WIDTH / 2, y: 20 }, [
        label('谢谢你唤醒了我，和我缔结契约吧！', 'name', WIDTH, {
          name: 'labelContract',
          x: -WIDTH / 2,
          stroke: 4,
          strokeColor: palette.white,
        }),
      ]),
    ),
  ],
});
