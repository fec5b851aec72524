/** The honours, on a board that hangs from above. Code lowers it to y -500. */
import { box, group, hidden, image, label, list, mask, panel, ribbon, root, roundButton, sprite } from '../../kit';

const BOARD = { width: 524, height: 880, top: 76 };
const CELL = { width: 158, height: 192 };
const ICON = 116;

export default root([
  mask(),
  group({ centerX: 0, centerY: 0 }, [
    box({ name: 'bg', width: BOARD.width, height: 1000, x: -BOARD.width / 2, y: -500 }, [
      ...[118, BOARD.width - 134].map((x) => image('res/ui/pnl_pvp/ribbon.png', { x, y: -700, height: 800 })),
      panel('dialog', { width: BOARD.width, height: BOARD.height, y: BOARD.top }, [
        list('scroll', CELL.height * 4, { x: 25, y: 66, cell: CELL, columns: 3 }),
        ribbon('荣 耀', { width: 300, y: -26 }),
        roundButton('close', { name: 'buttonClose', x: BOARD.width - 14, y: 12 }),
      ]),
      // The entries of the list are copies of this one.
      hidden(
        box({ name: 'template', ...CELL }, [
          sprite(ICON, ICON, { name: 'icon', x: (CELL.width - ICON) / 2, y: 4 }),
          label('', 'name', CELL.width - 8, { name: 'name', x: 4, y: 122, height: 34, fontSize: 22 }),
          label('未获得', 'note', CELL.width - 8, { name: 'ungetted', x: 4, y: 154 }),
        ]),
      ),
    ]),
  ]),
]);
