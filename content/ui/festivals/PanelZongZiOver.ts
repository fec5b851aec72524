/** The candy box in four pieces. */
import { image, ribbon } from '../../kit';
import { board, chipDialog } from '../collect/chipDialog';

/**
 * The picture reaches from y -448 to -208, so the ribbon at -238, which comes with it, begins 30
 * above its lower edge.
 */
export default chipDialog({
  figure: image('res/icon/part/26008.png', { name: 'imageRole', x: -120, y: -448, width: 240, height: 240 }),
  title: ribbon('糖果盒', { y: -238, width: 300 }),
  boards: [board(4)],
  words: '集齐碎片，获得糖果盒！',
  offers: { buy: '领1个碎片', ad: '免费获得' },
  unlock: '立即召唤',
});
