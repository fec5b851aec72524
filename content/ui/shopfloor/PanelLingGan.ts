/** An idea for an outfit. Code lets the slots and the button rise from below. */
import { box, button, dialog, group, label, list, panel, progress, sprite } from '../../kit';

const CELL = { width: 138, height: 190 };

export default dialog({
  title: '灵感',
  width: 520,
  body: [
    box({ width: 480, height: 200 }, [
      sprite(300, 170, { name: 'lingGanIcon', y: 12 }),
      panel('card_pink', { width: 170, height: 170, x: 308, y: 12 }, [
        label('', 'name', 150, { name: 'lingGanTitle', x: 10, y: 14 }),
        label('选择加分套装', 'note', 150, { x: 10, y: 62, height: 30, fontSize: 20 }),
        progress(150, 'pink', { name: 'barMaskValue', countName: 'barLabel', x: 10, y: 104 }),
      ]),
    ]),
    box({ width: 480, height: 76 }, [group({ name: 'descNode', x: 10, y: -26 })]),
    box({ width: 480, height: 476 }, [
      group({ name: 'bottomNode' }, [
        list('reuseScrollView', 2 * CELL.height, { cell: CELL, columns: 3, x: 33 }),
        button('选好了', { name: 'buttonOk', size: 'large', width: 250, x: 240, y: 434 }),
      ]),
    ]),
  ],
});
