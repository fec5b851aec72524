/** A friend in the strip of those who can be invited into a house. */
import { adFlag, box, button, hidden, image, plate, sprite } from '../../kit';

const CELL = { width: 118, height: 150 };
const HEAD = 98;
/**
 * Centres the head in the cell: (118 - 98) / 2 = 10. The frame starts 4 further out, at 6.
 */
const x = (CELL.width - HEAD) / 2;

/**
 * The button for leaving is outside the head's node, so hiding that node does not hide it. It
 * covers the place of the quest's plate, so the two should not be shown together.
 */
export default box(CELL, [
  box({ name: 'nodeHead', ...CELL }, [
    image('res/ui/pnl_role_house/head.png', { x: x - 4, y: 6 }),
    sprite(HEAD, HEAD, { name: 'spriteHead', x, y: 10 }),
    hidden(
      plate('pill', '', CELL.width - 6, 34, {
        name: 'nodeQuest',
        x: 3,
        y: 102,
        textName: 'labelQuestName',
        style: 'note',
      }),
    ),
    hidden(adFlag(44, { name: 'spriteAdv', x: CELL.width - 48, y: 74 })),
  ]),
  hidden(button('离开', { name: 'buttonBack', tone: 'lilac', size: 'small', width: 92, x: CELL.width / 2, y: 120 })),
]);
