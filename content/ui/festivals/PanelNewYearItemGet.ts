/** The party for a pose of the new year, which the doll has learned from a quest. */
import { box, button, celebration, halo, label, middle, prizeCard, ribbon, root, roundButton, sprite } from '../../kit';

const WIDTH = 520;
const MIDDLE = WIDTH / 2;

export default root([
  celebration(90),
  box({ name: 'bg', width: WIDTH, height: 640, ...middle, centerX: 0, centerY: 0 }, [
    halo({ x: MIDDLE, y: 230 }),
    ribbon('提示', { width: 260 }),
    sprite(200, 200, { name: 'spriteIcon', x: MIDDLE - 100, y: 130 }),
    prizeCard(400, 116, { x: MIDDLE - 200, y: 392 }, [
      label('', 'name', 376, { name: 'labelName', fontSize: 32, x: 12, y: 10, height: 46 }),
      label('恭喜获得新春专属动作', 'body', 376, { x: 12, y: 60, height: 40 }),
    ]),
    button('确 定', { name: 'buttonYes', size: 'large', width: 230, x: MIDDLE, y: 572 }),
    roundButton('close', { name: 'buttonClose', x: WIDTH - 34, y: 34 }),
  ]),
]);
