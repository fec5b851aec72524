/** The suits that can be chosen for a slot. */
import { box, dialog, label, list } from '../../kit';

/** A card with the gap to its right and below it. */
const CELL = { width: 154, height: 210 };
const GAP = 24;

export default dialog({
  title: '选择套装',
  width: 530,
  close: 'buttonClose',
  body: [
    box({ width: 3 * CELL.width, height: 3 * CELL.height }, [
      list('reuseScrollView', 3 * CELL.height, { cell: CELL, columns: 3, x: GAP / 2 }),
      label('哎呀，一件套装都没有，赶快去收集吧', 'body', 420, {
        name: 'emptyLabel',
        x: 21,
        y: 250,
        height: 90,
        wordWrap: true,
      }),
    ]),
  ],
});
