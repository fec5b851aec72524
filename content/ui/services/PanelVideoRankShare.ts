import { button, dialog, icon, image, kit, label, stack } from '../../kit';

export default dialog({
  title: '糖果魔法',
  close: 'buttonClose',
  body: [
    stack({ width: 240, height: 200 }, [
      image(kit('shine'), { width: 220, height: 206 }),
      image(icon('suit'), { width: 150, height: 150 }),
    ]),
    label('每日首次分享，立即获得一个限定套装部件！', 'body', 400, { name: 'labelTips', wordWrap: true, height: 78 }),
    label('还会从点赞前100名中抽选幸运玩家，赠送Zelvana周边娃娃哦！', 'note', 380, { wordWrap: true, height: 60 }),
  ],
  buttons: [button('分享领套装', { name: 'buttonShare', sign: 'share', size: 'large', width: 300 })],
});
