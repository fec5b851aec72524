/** Recalls the first character of the slipper game. */
import { button, dialog, image } from '../../kit';

export default dialog({
  title: '热门角色',
  width: 460,
  close: 'buttonClose',
  body: [image('res/ui/pnl_shoe/img_wanjun.png')],
  buttons: [button('前往', { name: 'buttonGo', size: 'large', width: 220 })],
});
