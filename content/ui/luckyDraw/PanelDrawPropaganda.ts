/** The poster that leads to the prize wheel. */
import { button, gap, middleRow } from '../../kit';
import { posterPage } from '../promotions/posterPage';

export default posterPage('PanelDrawPropaganda', [
  middleRow({ gap: gap.normal, y: 306 }, [
    button('活动规则', { name: 'buttonActiveRule', tone: 'lilac', size: 'large', width: 220 }),
    button('进入', { name: 'buttonOk', size: 'large', width: 220 }),
  ]),
]);
