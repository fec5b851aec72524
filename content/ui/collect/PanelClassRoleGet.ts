import { button, label, priced } from '../../kit';
import { buttonRow } from './chipDialog';
import { classmateDialog, ownBoard } from './classmateDialog';

const offer = (
  name: string,
  buy: readonly [name: string, words: string],
  watch: readonly [name: string, words: string],
) =>
  buttonRow(name, [
    priced(buy[1], 100, { name: buy[0], size: 'small', width: 200 }),
    button(watch[1], { name: watch[0], tone: 'gold', size: 'small', sign: 'video', width: 158 }),
  ]);

export default classmateDialog(10, '秋萱契约', [
  ownBoard(4, 'res/icon_role_fragment/10'),
  label('点亮全部碎片，和秋萱缔结契约吧！', 'body', 420, { x: -210, y: 168, height: 40, fontSize: 23 }),
  offer('layoutUnlock', ['buttonBuyUnlock', '点亮1片碎片'], ['buttonAdvUnlock', '免费点亮']),
  offer('layoutContract', ['buttonBuyContract', '缔结契约'], ['buttonAdvContract', '免费缔结']),
]);
