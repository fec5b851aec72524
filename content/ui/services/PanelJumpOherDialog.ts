/** The dialog stands high, because the strip of other games may show below it. */
import { button, dialog, image, kit, label, middle, pressable, stack } from '../../kit';

export default dialog({
  title: '好玩推荐',
  close: 'buttonClose',
  centerY: -170,
  body: [
    stack({ width: 300, height: 230 }, [
      image(kit('shine'), { width: 290, height: 272 }),
      pressable(
        stack({ name: 'buttonGo', ...middle }, [
          image('', { name: 'spriteJumpIcon', width: 180, height: 180, ...middle }),
        ]),
      ),
    ]),
    label('这个游戏也很好玩哦！', 'body', 400, { height: 34 }),
  ],
  buttons: [button('去玩玩', { name: 'buttonYes', textName: 'yesLabel', width: 240 })],
});
