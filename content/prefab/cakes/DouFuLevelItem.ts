/** A level: its sweet on a plate, its name on the board below, and its chip. Its middle is the node's origin. */
import { adFlag, box, group, image, plate, pressable, sprite, TICK } from '../../kit';

const CELL = { width: 156, height: 164 };

export default group({}, [
  pressable(
    box({ name: 'buttonClick', ...CELL }, [
      image('res/ui/cakes/stand.png', { x: 20, y: 84 }),
      sprite(100, 100, { name: 'spriteIcon', x: 28, y: -2 }),
      plate('pill', '', CELL.width - 12, 40, { x: 6, y: 115, textName: 'labelName', fontSize: 21 }),
      sprite(54, 54, { name: 'spriteChip', x: 108, y: -12 }),
      image(TICK, { name: 'spriteFinished', x: 112, y: -8, width: 46, height: 46 }),
      adFlag(44, { name: 'spriteAdv', x: -10, y: -10 }),
    ]),
  ),
]);
