/*
 * Shows the board of pieces for one classmate above two rows of buttons. layoutUnlock lights
 * pieces, at a price or with the video sign, and layoutContract holds the button for the contract
 * itself.
 */
import { button, label, priced } from '../../kit';
import { buttonRow } from './chipDialog';
import { classmateDialog, ownBoard } from './classmateDialog';

export default classmateDialog(10, '秋萱契约', [
  ownBoard(4, 'res/icon_role_fragment/10'),
  label('点亮全部碎片，和秋萱缔结契约吧！', 'body', 420, { x: -210, y: 168, height: 40, fontSize: 23 }),
  buttonRow('layoutUnlock', [
    priced('点亮1片碎片', 100, { name: 'buttonBuyUnlock', size: 'small', width: 200 }),
    button('免费点亮', { name: 'buttonAdvUnlock', size: 'small', sign: 'video', width: 158 }),
  ]),
  buttonRow('layoutContract', [button('缔结契约', { name: 'buttonBuyContract', size: 'small', width: 200 })]),
]);
