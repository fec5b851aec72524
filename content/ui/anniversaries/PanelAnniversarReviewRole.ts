/** The choice of the player's favourite from ten characters. */
import { besideClose, button, list, paper, ribbon, sizeOf } from '../../kit';
import characterItem from '../../prefab/anniversaries/AnniversarReviewRoleItem';

const WIDTH = 552;
/**
 * The cell is measured from the item itself, so the list follows when the item changes size.
 */
const CELL = sizeOf(characterItem);

/**
 * The list ends at y 60 + 580 = 640, which leaves the foot of the paper to the button.
 */
export default paper({ width: WIDTH, height: 740, close: 'buttonClose' }, [
  ribbon('谁是你最喜欢的契约角色？', { top: -26, maxWidth: besideClose(WIDTH) }),
  list('listRole', 580, { cell: CELL, columns: 3, x: 27, y: 60 }),
  button('选好了', { name: 'buttonSure', width: 220, x: WIDTH / 2, y: 686 }),
]);
