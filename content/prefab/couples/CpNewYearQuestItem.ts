/** A quest of the new year. */
import { box, hidden, image, label, panel, sprite } from '../../kit';
import { questButtons, questProgress } from '../collect/questParts';

/**
 * The seal takes the same spot as the buttons: its middle is at 376 + 50 = 426 across and 18 + 46
 * = 64 down, the numbers that the two buttons get. So the button must go when the seal comes.
 */
export default box({ width: 500, height: 140 }, [
  panel('row', { name: 'imageBg', width: 492, height: 128, x: 4, y: 4 }, [
    sprite(84, 84, { name: 'imageIcon', x: 16, y: 20 }),
    label('', 'name', 250, { name: 'labelQuestName', x: 112, y: 12, height: 34, fontSize: 23, align: 'left' }),
    label('', 'note', 250, { name: 'labelDesc', x: 112, y: 46, height: 28, align: 'left' }),
    questProgress(112, 78),
    ...questButtons(426, 64),
    hidden(image('res/ui/pnl_phone/seal_served.png', { name: 'nodeReceived', x: 376, y: 18, width: 100, height: 92 })),
  ]),
]);
