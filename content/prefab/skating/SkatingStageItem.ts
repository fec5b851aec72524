/** A stage on the ice. */
import { box, buttonFace, icon, image, kit, label, middle, ofCard, panel } from '../../kit';

/**
 * This is the size of the box and also the card that ofCard gets for the button.
 */
const ROW = { width: 492, height: 108 };

/**
 * The finish mark, the lock and the button are beside the card, not in it, so their places count
 * from the row's corner. The button comes last and lies over the lock, whose place it shares.
 */
export default box(ROW, [
  panel('card_sky', { name: 'spriteBg', width: 484, height: 98, x: 4, y: 4 }, [
    image(kit('flag_sky'), { x: 10, y: 22, width: 100, height: 52 }),
    label('', 'buttonSmall', 96, { name: 'labelStage', x: 12, y: 26, height: 40, fontSize: 24 }),
    label('', 'name', 170, { name: 'labelName', x: 122, y: 12, fontSize: 27, align: 'left' }),
    label('', 'note', 170, { name: 'labelTime', x: 122, y: 52, height: 30, fontSize: 20, align: 'left' }),
  ]),
  image('res/ui/skating/finish.png', { name: 'spriteFinish', x: 272, y: 22, width: 62, height: 62 }),
  image(icon('locked'), { name: 'spriteLock', ...middle, x: 430, y: 53, width: 58, height: 58 }),
  ofCard(ROW, buttonFace('挑战', { name: 'spriteGo', width: 136, x: 412, y: 54 })),
]);
