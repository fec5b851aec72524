/** The dialog is high on the screen, because the strip of other games may be visible below it. */
import { RECOMMENDED } from '../../art/services/postcards';
import { button, dialog, holding, image, middle, pressable, stack } from '../../kit';
import { postcard, promise } from './offer';

const icon = image('', { name: 'spriteJumpIcon', width: 164, height: 164, ...middle });

export default dialog({
  title: '好玩推荐',
  close: 'buttonClose',
  centerY: -164,
  body: [
    holding(postcard('recommend'), [pressable(stack({ name: 'buttonGo', ...RECOMMENDED }, [icon]))]),
    promise('这个游戏也很好玩哦！'),
  ],
  buttons: [button('去玩玩', { name: 'buttonYes', textName: 'yesLabel', width: 240 })],
});
