/*
 * Fills the shared classmate dialog for role 20 with a board of six pieces. The contract button (y
 * 302) and the row of unlock buttons (y 312) lie almost at the same height, so they cover each
 * other if both are visible.
 */
import { button, group, label, priced } from '../../kit';
import { BUTTONS_Y, buttonRow } from './chipDialog';
import { classmateDialog, ownBoard } from './classmateDialog';

export default classmateDialog(20, '伊珂芙契约', [
  ownBoard(6, 'res/icon_role_fragment/20'),
  buttonRow('layoutUnlock', [
    priced('收集一片碎片', 150, { name: 'buttonBuyUnlock', size: 'small', width: 200 }),
    button('免费收集', { name: 'buttonAdvUnlock', size: 'small', sign: 'video', width: 158 }),
  ]),
  button('缔结契约', { name: 'buttonContract', size: 'large', width: 260, y: BUTTONS_Y - 10 }),
  group({ name: 'nodeTips', y: BUTTONS_Y - 30 }, [
    label('完成最美女神挑战获取碎片', 'body', 420, { x: -210, y: -20, height: 40, fontSize: 23 }),
  ]),
]);
