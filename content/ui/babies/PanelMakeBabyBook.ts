/** The book of all babies. */
import { list, paper, ribbon } from '../../kit';

/**
 * Three columns of 155 take 465, from x 37 to 502, which leaves nearly the same margin on both
 * sides.
 */
export default paper({ width: 540, height: 760, close: 'buttonClose' }, [
  ribbon('玩偶图鉴', { y: -30, width: 360 }),
  list('scrollView', 640, { cell: { width: 155, height: 182 }, columns: 3, x: 37, y: 66 }),
]);
