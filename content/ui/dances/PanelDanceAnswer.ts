/** A small pad on which the right cell shines, and a text that says what to do there. */
import { besideClose, box, button, group, image, middle, paper, ribbon, TICK } from '../../kit';

const PAD = 204;
const CELL = PAD / 3;
const picture = (name: string) => `res/ui/pnl_dance/${name}.png`;
const SIZE = { width: 480, height: 400 };

export default paper({ ...SIZE, close: 'buttonClose' }, [
  ribbon('如何跳出', { textName: 'labelTitle', width: besideClose(SIZE.width), top: -26 }),
  box({ width: PAD, height: PAD, x: 42, y: 78 }, [
    image(picture('pad'), { x: -7, y: -7, width: PAD + 14, height: PAD + 14 }),
    ...Array.from({ length: 9 }, (_, index) =>
      group({ name: `node${index + 1}`, x: ((index % 3) + 0.5) * CELL, y: (Math.floor(index / 3) + 0.5) * CELL }),
    ),
    group({ name: 'spriteTip', x: PAD / 2, y: PAD / 2 }, [image(picture('circle'), { ...middle })]),
    group({ name: 'spriteTick', y: PAD - 30 }, [image(TICK, { width: 46, height: 46 })]),
  ]),
  group({ name: 'nodeDesc', x: 274, y: 128 }),
  button('前往舞会', { name: 'buttonJump', textName: 'labelJump', width: 260, x: SIZE.width / 2, y: 341 }),
]);
