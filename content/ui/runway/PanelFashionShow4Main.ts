import { button } from '../../kit';
import { headOf } from '../../models/wardrobe/characters';
import { promotion, showEntry } from './entry';

const PRINCESS = 37;

export default showEntry({
  background: 'res/ui/pnl_fashion_show4/bg.jpg',
  title: 'res/ui/pnl_fashion_show/title4.png',
  words: '比一比，谁和娃娃最有默契？',
  start: button('开始比赛', { name: 'buttonBegin', width: 240 }),
  foot: [promotion('nodeContractMXZ', '集齐碎片与妲公主签订契约', 'buttonLtwjContract', headOf(PRINCESS))],
});
