/** A type of parts in the editor of the doll's room: a tab that rises when it is chosen. */
import { box, hidden, image, kit, label, panel, sprite } from '../../kit';

const CELL = { width: 88, height: 76 };
const tab = { x: 3, y: 2, width: CELL.width - 6, height: CELL.height - 6 };

export default box(CELL, [
  panel('card', tab),
  hidden(box({ name: 'focus', ...CELL }, [panel('card_pink', tab), image(kit('card_ring'), tab)])),
  sprite(48, 48, { name: 'icon', x: 20, y: 3 }),
  label('', 'count', CELL.width - 8, { name: 'labelName', x: 4, y: 44, height: 26, fontSize: 19 }),
]);
