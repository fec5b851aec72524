/** The card of character 12, which also has a present for players who come during her event. */
import { button, group, image, label, middleRow, panel } from '../../kit';
import { posterPage } from './posterPage';

export default posterPage('PanelActiveNingHeng', [
  panel('card', { width: 452, height: 100, x: -226, y: 216 }, [
    image('res/icon/ningheng_chip.png', { x: 14, y: 12, width: 76, height: 76 }),
    label('*2', 'count', 50, { name: 'labelCount', x: 64, y: 58, height: 36 }),
    group({ name: 'nodeLayoutTips', x: 272, y: 14 }),
  ]),
  middleRow({ gap: 16, y: 326 }, [
    button('领取', { name: 'buttonReceive', tone: 'gold', size: 'large', width: 200 }),
    button('缔结契约', { name: 'buttonToGo', size: 'large', width: 220 }),
  ]),
]);
