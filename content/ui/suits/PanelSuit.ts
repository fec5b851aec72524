/** The album of suits between two curtains, which hide the other pages beside it. */
import { PAGE } from '../../art/scenes/albumPages';
import { backButton, backdrop, group, root, roundButton } from '../../kit';

/** A page is taller than the screen, so it is shown smaller. */
const SCALE = 0.84;

const side = (edge: 'left' | 'right', name: string, button: string) =>
  group({ name, [edge]: 0, centerY: 0 }, [
    roundButton(edge, { name: button, x: edge === 'left' ? 40 : -40, scale: 1.1 }),
  ]);

export default root([
  backdrop('res/ui/pnl_suit/hall.jpg'),
  group({ centerX: 0, centerY: 6 }, [
    group({ scale: SCALE, x: (-PAGE.width / 2) * SCALE, y: (-PAGE.height / 2) * SCALE }, [
      group({ name: 'centerNode' }),
    ]),
  ]),
  group({ name: 'topNode', centerX: 0, top: 0 }),
  group({ name: 'bottomNode', centerX: 0, bottom: 0 }),
  side('left', 'leftNode', 'buttonLeft'),
  side('right', 'rightNode', 'buttonRight'),
  backButton({ x: 40, y: 48, slider: 'topLeftNode' }),
]);
