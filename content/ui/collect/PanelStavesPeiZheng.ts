/** The mirror that contains a staff. Code lets it float in front of the window and everything else. */
import { box, button, image, label, middleRow, paper, priced, progress, ribbon } from '../../kit';

/**
 * Two buttons of 240 with the gap of 20 fill exactly this width. All four would need 1000, so at
 * most two can be visible in the row.
 */
const PAPER = { width: 500, height: 764 };

/**
 * The bar ends at 404 and its count begins at 410. The line labelGet is centred by its numbers,
 * 100 + 300 / 2 = 250, so it has to change along with the width of the paper.
 */
export default paper({ ...PAPER, close: 'buttonClose', centerY: 66 }, [
  image('res/ui/pnl_collect_staff/window.png', { centerX: 0, y: 62 }),
  box({ width: PAPER.width, height: 44, y: 582 }, [
    label('能量', 'name', 70, { x: 34, y: 4, height: 36 }),
    progress(300, 'pink', { name: 'barMask', x: 104, y: 4, height: 36 }),
    label('0%', 'count', 70, { name: 'labelCount', x: 410, y: 4, height: 36 }),
  ]),
  label('已获得法杖', 'name', 300, { name: 'labelGet', x: 100, y: 620, height: 32 }),
  middleRow({ name: 'layout', gap: 20, x: PAPER.width / 2, y: 662 }, [
    button('击破镜面', { name: 'buttonPlay', width: 240 }),
    button('解锁法杖', { name: 'buttonGetAdv', sign: 'video', width: 240 }),
    priced('解锁法杖', 150, { name: 'buttonBuyGet', width: 240 }),
    button('继续游戏', { name: 'buttonContine', tone: 'lilac', width: 220 }),
  ]),
  ribbon('裴筝法杖', { top: -26 }),
]);
