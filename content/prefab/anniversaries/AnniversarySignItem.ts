/** A present for continued playing, and the time until it is ready. */
import { box, hidden, image, label, panel, sprite, TICK } from '../../kit';

export default box({ width: 138, height: 178 }, [
  panel('card', { width: 126, height: 166, x: 6, y: 4 }, [
    sprite(88, 88, { name: 'spriteIcon', x: 19, y: 10 }),
    label('', 'count', 110, { name: 'labelCount', x: 8, y: 98, height: 30 }),
    hidden(label('', 'note', 110, { name: 'labelTime', x: 8, y: 128, fontSize: 20 })),
    hidden(image(TICK, { name: 'spriteGet', x: 66, y: 52, width: 52, height: 52 })),
  ]),
]);
