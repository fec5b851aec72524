/** On the way to the next picture. */
import { backdrop, group, image, label, panel, progress, root } from '../../kit';

/**
 * The text starts empty because code writes it. Label and bar are both centred in the card: 20 +
 * 440 + 20 and 40 + 400 + 40 make 480.
 */
export default root([
  backdrop('res/ui/scene/garden.jpg'),
  group({ centerX: 0, centerY: 0 }, [
    image('res/ui/quiz/host.png', { x: -210, y: -330 }),
    panel('card', { x: -240, y: 262, width: 480, height: 136 }, [
      label('', 'name', 440, { name: 'labelText', x: 20, y: 18, height: 44, fontSize: 27 }),
      progress(400, 'pink', { name: 'barMask', x: 40, y: 76, height: 36 }),
    ]),
  ]),
]);
