/** The magic circle of the deer, and the characters who may get it. */
import {
  adCounter,
  backButton,
  backdrop,
  button,
  group,
  hidden,
  holding,
  image,
  list,
  middle,
  panel,
  ribbon,
  root,
  sprite,
} from '../../kit';
import { gemInSocket, magicCircle } from '../pets/magicCircle';

const ROLE = { width: 118, height: 169 };
/**
 * The x and y from the middle of the circle, and the colour. The place in this list is handed on
 * as the gem's number, so a new order renumbers the gems.
 */
const GEMS = [
  [-152, -96, 'red'],
  [152, -96, 'blue'],
  [0, -172, 'gold'],
] as const;

/**
 * The deer and the frame of the character stand side by side in the circle, at x -74 and 92. The
 * list has four columns of 125, which fill the 548 wide panel but for 24 on each side; a wider
 * cell needs a wider panel. The panel ends 144 above the bottom edge and leaves that strip to the
 * buttons. These all start hidden and have no x, so two shown together must first be moved apart.
 */
export default root([
  backdrop('res/ui/pnl_pet/glade.jpg'),
  ribbon('召唤澄鹿', { top: 22 }),
  group({ centerX: 0, centerY: -216 }, [
    magicCircle,
    image('res/icon/pet/1.png', { ...middle, width: 200, height: 200, x: -74 }),
    ...GEMS.map(([x, y, gem], index) => gemInSocket(gem, index, x, y, 66)),
    group({ name: 'spriteRoleBg', x: 92, y: 14 }, [
      panel('card_gold', { width: ROLE.width + 20, height: ROLE.height + 20, ...middle }, [
        sprite(ROLE.width, ROLE.height, { name: 'spriteRole', x: 10, y: 10 }),
      ]),
    ]),
  ]),
  group({ centerX: 0, bottom: 0 }, [
    panel('dialog', { name: 'nodeRoles', width: 548, height: 430, x: -274, y: -574 }, [
      list('scrollView', 372, { x: 24, y: 30, cell: { width: 125, height: 186 }, columns: 4 }),
    ]),
    group({ name: 'nodeBtns', y: -82 }, [
      hidden(button('召唤', { name: 'buttonShow', textName: 'labelCall', width: 280, size: 'large' })),
      hidden(button('收起坐骑', { name: 'buttonHide', tone: 'lilac', width: 280, size: 'large' })),
      hidden(
        holding(button('免费获得', { name: 'buttonAdvGet', tone: 'gold', width: 210, size: 'large', flag: true }), [
          adCounter('labelAdProgress', -8),
        ]),
      ),
      hidden(button('放 弃', { name: 'buttonCancel', tone: 'lilac', width: 190, size: 'large' })),
    ]),
  ]),
  backButton({ y: 58 }),
]);
