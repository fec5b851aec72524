/** The sky behind the packs that were won while they are torn open, and behind the card book when it opens. */
import { box, group, hidden, image, middle, pressable, root, wholeScreen } from '../../kit';

export default root([
  image('res/ui/pnl_card_get/sky.jpg', { name: 'mask' }),
  pressable(box({ name: 'buttonEmpty', ...wholeScreen }), 0),
  box({ name: 'bg', width: 2, height: 2, ...middle, centerX: 0, centerY: 0 }),
  hidden(
    box({ name: 'boxTearCard', ...wholeScreen }, [
      group({ centerX: 0, centerY: 0 }, [
        group({ name: 'nodePos1', x: -150, y: -130 }),
        group({ name: 'nodePos2', x: 150, y: -130 }),
      ]),
    ]),
  ),
]);
