/*
 * A plain notice that contracts are not open yet, with a close button and one to confirm.
 */
import { button, dialog, icon, image, label } from '../../kit';

export default dialog({
  title: '提示',
  close: 'buttonClose',
  body: [
    image(icon('locked'), { width: 130, height: 130 }),
    label('契约暂未开放，敬请期待吧！', 'body', 400, { wordWrap: true, height: 70 }),
  ],
  buttons: [button('知道了', { name: 'buttonSure' })],
});
