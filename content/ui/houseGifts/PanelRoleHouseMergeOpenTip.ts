/** Materials can be merged from now on. */
import { button, dialog, image, label } from '../../kit';

export default dialog({
  title: '合成开启',
  close: 'buttonClose',
  body: [
    image('res/ui/pnl_house_gifts/machine.png'),
    label('找到一层的合成材料，\n合成更多物件。', 'body', 390, { wordWrap: true, height: 84 }),
  ],
  buttons: [button('好 的', { name: 'buttonSure' })],
});
