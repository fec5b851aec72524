/** The flight on which the skater collects pieces of fans. */
import { label, middleRow, palette } from '../../kit';
import { counter, request, runView, word } from './run';

/**
 * The counter joins the course in the top bar, while the request is a later child of the root and
 * so is drawn over that bar.
 */
export default runView({
  top: [
    counter('spriteFanFan', 'res/ui/skating/fan.png', [
      label('0', 'count', 72, { name: 'labelFanFanNum', x: 52, y: 10, height: 32 }),
    ]),
  ],
  own: [
    request([
      middleRow({ name: 'layoutText', x: 235, y: 52, gap: 6 }, [
        word('收集更多'),
        word('扇面', { color: palette.berry }),
        word('能量'),
      ]),
    ]),
  ],
});
