/** A prize on the wheel. It turns around the wheel's middle, which is its origin. */
import { group, hidden, image, label, middle, pictureBox } from '../../kit';
import { FIELD } from '../../luckyDraw/wheel';

const NAME = 116;

export default group({}, [
  hidden(image('res/ui/pnl_turn_table/light.png', { name: 'spriteLight', x: -FIELD.width / 2, y: -FIELD.outer })),
  pictureBox(70, 70, { name: 'spriteIcon', y: -170, ...middle }),
  label('', 'count', NAME, { name: 'labelNum', x: -NAME / 2, y: -FIELD.outer + 6, height: 28, fontSize: 18 }),
]);
