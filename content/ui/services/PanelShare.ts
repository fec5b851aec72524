/** The dialog shows either its own buttons or the share block. */
import { box, button, icon, image, kit, label, middle, paper, ribbon, shareBlock } from '../../kit';

const width = 480;
const height = 490;

export default paper({ width, height, close: 'buttonClose' }, [
  ribbon('提示', { textName: 'titleLabel', top: -26 }),
  image(kit('shine'), { centerX: 0, y: 46, width: 190, height: 178 }),
  image(icon('camera'), { x: width / 2, y: 128, width: 116, height: 116, ...middle }),
  label('真漂亮！分享给更多的人看到吧！', 'body', 400, {
    name: 'descLabel',
    x: 40,
    y: 196,
    wordWrap: true,
    height: 80,
  }),
  box({ name: 'buttonFullScreenShare', width, height }),
  button('好 的', { name: 'buttonOk', x: width / 2, y: 392, width: 200 }),
  shareBlock({ x: width / 2, y: 372 }),
]);
