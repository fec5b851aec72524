/** A stage against the clock. */
import { icon, label, middleRow, palette, ribbon } from '../../kit';
import { counter, request, runView, word } from './run';

export default runView({
  top: [
    counter('spriteClock', icon('clock'), [label('', 'count', 72, { name: 'labelTime', x: 52, y: 10, height: 32 })]),
    label('倒计时', 'caption', 100, { x: 164, y: 60 }),
  ],
  own: [
    request([
      ribbon('', { textName: 'labelStageName', width: 240, y: -32 }),
      middleRow({ name: 'layoutText', x: 235, y: 66, gap: 6 }, [
        word('在'),
        word('60秒', { name: 'labelRequestTime', color: palette.berry }),
        word('内迅速过关'),
      ]),
    ]),
  ],
  result: [label('', 'onNight', 300, { name: 'labelUsedTime', x: 70, y: 152 })],
});
