/** The card of 秋萱, who was in an earlier class. */
import { button, group, holding, image, kit, label, list, paper, rays, redDot, ribbon } from '../../kit';
import { bustOf } from '../../models/wardrobe/characters';

const QIUXUAN = 10;

export default paper({ width: 420, height: 610, close: 'buttonClose' }, [
  ribbon('往届同学', { y: -30, width: 270 }),
  rays({ x: 210, y: 250, width: 360, height: 360 }),
  image(bustOf(QIUXUAN), { x: 85, y: 66, width: 250, height: 390 }),
  image(kit('ribbon_gold'), { x: 90, y: 424 }),
  label('秋萱', 'title', 160, { x: 130, y: 430, height: 48, fontSize: 30 }),
  // For the classes of all students, which do not exist yet.
  list('scrollView', 10, { cell: { width: 10, height: 10 } }),
  group({ x: 210, y: 540 }, [
    button('契约', { name: 'buttonContract', width: 134, size: 'small' }),
    holding(button('彩蛋', { name: 'buttonColorEgg', tone: 'gold', width: 134, size: 'small', x: 70 }), [
      redDot(126, 8),
    ]),
  ]),
]);
