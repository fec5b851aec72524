/** A level with its sweet and its chip. Its middle is the node's origin. */
import { adFlag, box, image, label, middle, panel, pressable, sprite } from '../../kit';

const CELL = { width: 156, height: 164 };

export default box({ width: 0, height: 0 }, [
  pressable(
    box({ name: 'buttonClick', ...CELL, ...middle }, [
      panel('card', { ...CELL }, [
        sprite(96, 96, { name: 'spriteIcon', x: 30, y: 14 }),
        label('', 'name', CELL.width - 12, { name: 'labelName', x: 6, y: 116, height: 34, fontSize: 21 }),
      ]),
      sprite(54, 54, { name: 'spriteChip', x: 108, y: -12 }),
      image('res/ui/pnl_common/gou.png', { name: 'spriteFinished', x: 112, y: -8, width: 46, height: 46 }),
      adFlag(44, { name: 'spriteAdv', x: -10, y: -10 }),
    ]),
  ),
]);
