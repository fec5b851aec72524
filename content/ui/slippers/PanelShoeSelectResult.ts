/** After a try: the character on the left, and on the right her board, which code adds. Both slide in. */
import { backButton, backdrop, button, group, image, label, mask, middleRow, ribbon, root } from '../../kit';

/**
 * The text is inset within this bubble by 25 on the left and right, 6 above and 28 below.
 */
const SPEECH = { width: 480, height: 120 };

/**
 * The mask is the second child, so it dims the backdrop but not the character. The bubble's bottom
 * edge is at the origin of spriteDialog, so it extends upwards from there; at y -262 it ends 12
 * above the character's top at -250.
 */
export default root([
  backdrop('res/ui/bg/slipper_hall.jpg'),
  mask('dusk'),
  group({ centerX: 0, centerY: 30 }, [
    image('res/ui/pnl_shoe_select/role_full.png', { name: 'spriteRole', width: 322, height: 460, x: -290, y: -250 }),
    group({ name: 'spritePieces', x: 2, y: -186 }),
    group({ name: 'spriteDialog', x: -60, y: -262 }, [
      image('res/ui/pnl_shoe/speech.png', { ...SPEECH, x: -180, bottom: 0 }),
      label('', 'body', SPEECH.width - 50, {
        name: 'textDialog',
        x: -155,
        y: -SPEECH.height + 6,
        height: SPEECH.height - 34,
        fontSize: 24,
        wordWrap: true,
      }),
    ]),
    middleRow({ name: 'layout', gap: 24, y: 256 }, [
      button('继续寻找', { name: 'buttonContinue', textName: 'labelBtnContinue', size: 'large', width: 250 }),
      button('缔结契约', { name: 'buttonContract', size: 'large', width: 250 }),
    ]),
  ]),
  ribbon('水晶鞋', { top: 30, width: 300 }),
  backButton({ y: 58 }),
]);
