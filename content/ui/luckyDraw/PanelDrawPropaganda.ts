/** The poster that leads to the prize wheel. */
import { button, gap, group, image, mask, middleRow, root, roundButton } from '../../kit';
import { POSTER, pathOf } from '../../promotions/poster';

const TOP = -390;

export default root([
  mask(),
  group({ name: 'bg', centerX: 0, centerY: 0 }, [
    image(pathOf('PanelDrawPropaganda'), { name: 'spriteContent', x: -POSTER.width / 2, y: TOP }),
    middleRow({ gap: gap.normal, y: 306 }, [
      button('活动规则', { name: 'buttonActiveRule', tone: 'lilac', size: 'large', width: 220 }),
      button('进入', { name: 'buttonOk', size: 'large', width: 220 }),
    ]),
    roundButton('close', { name: 'buttonClose', x: POSTER.width / 2 - 14, y: TOP + 52 }),
  ]),
]);
