/** A material of the merging machine. The cells of the list are 112 x 116. */
import { box, hidden, label, panel, sprite } from '../../kit';

export default box({ width: 112, height: 116 }, [
  panel('card', { name: 'bg', width: 104, height: 108, x: 4, y: 4 }, [
    sprite(84, 84, { name: 'icon', x: 10, y: 10 }),
    hidden(
      box({ name: 'selected', width: 104, height: 108 }, [
        panel('veil', { name: 'mask', width: 96, height: 98, x: 4, y: 4 }),
        label('已选择', 'onNight', 100, { x: 2, y: 34, fontSize: 21 }),
      ]),
    ),
  ]),
]);
