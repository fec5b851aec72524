/** The pause until the next special quest. */
import { button, label, paper, pictureBox } from '../../kit';
import { countdown } from './countdown';

/**
 * `countdown` expects this width of 500. Its digits start at 368, below the words, which end at
 * 310 + 44 = 354.
 */
export default paper({ width: 500, height: 610 }, [
  pictureBox(384, 256, { name: 'spriteTexture', x: 58, y: 34 }),
  label('距离下次特殊事件发生还有：', 'body', 430, { name: 'labelDesc', x: 35, y: 310, height: 44 }),
  countdown(368),
  button('好的', { name: 'buttonSure', width: 200, x: 250, y: 538 }),
]);
