/** The board of the fate test's suit, which four fragments fill. */
import { BOARD } from '../../art/jigsaw';
import { box, button, dialog, label } from '../../kit';
import { chipBoard } from '../collect/chipBoard';

/**
 * Neither button is hidden here, and together they need 500, more than the dialog's 490, so a
 * single row has room for just one. The fragments are inside the board's box and move with it.
 */
export default dialog({
  title: '缘分套装',
  width: 490,
  body: [
    label('Zelvana魔法，\n变身欧式公主', 'name', 420, { wordWrap: true, height: 70, fontSize: 25 }),
    box(BOARD, [chipBoard(4, { name: 'spriteFragment', folder: 'res/icon_role_test' })]),
    label('集齐碎片，领娇薇变装', 'body', 420, { height: 40 }),
  ],
  buttons: [
    button('收 下', { name: 'buttonToUnlock', size: 'large', width: 250 }),
    button('好 的', { name: 'buttonOk', size: 'large', width: 250 }),
  ],
});
