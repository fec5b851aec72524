import { button, dialog, icon, image, label, panel, type ViewNode } from '../../kit';

const step = (picture: string, words: string): ViewNode =>
  panel('card', { width: 420, height: 104 }, [
    image(icon(picture), { x: 14, y: 10, width: 84, height: 84 }),
    label(words, 'body', 296, { x: 108, y: 12, wordWrap: true, height: 80, fontSize: 22, align: 'left' }),
  ]);

export default dialog({
  title: '活动规则',
  close: 'buttonClose',
  body: [
    step('camera', '玩游戏时会自动录屏，录满15秒就可以分享'),
    step('suit', '每日首次分享，立即获得一个限定套装部件'),
    step('rank', '点赞前100名中还会抽选幸运玩家，赠送周边娃娃'),
  ],
  buttons: [button('去看看', { name: 'buttonShare', size: 'large', width: 260 })],
});
