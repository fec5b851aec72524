/** What the doll wears on the ice: the doll, and the outfits below her. */
import { backButton, backdrop, button, label, list, panel, root } from '../../kit';

export default root([
  backdrop('res/ui/scene/snow.jpg'),
  backButton({ y: 48 }),
  panel('dialog', { width: 560, height: 334, centerX: 0, bottom: 20 }, [
    label('选择滑冰服', 'name', 520, { x: 20, y: 22, height: 36 }),
    list('scrollView', 510, { x: 25, y: 62, cell: { width: 144, height: 160 }, vertical: false }),
    button('选好了', { name: 'buttonSure', size: 'large', width: 230, x: 280, y: 280 }),
  ]),
]);
