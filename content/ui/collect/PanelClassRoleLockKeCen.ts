/** 柯岑 behind her chain. Open locks are not shown. */
import { button, image, label, middle } from '../../kit';
import { BUTTONS_Y } from './chipDialog';
import { classmateDialog } from './classmateDialog';

/**
 * The order gives the names: [-92, -72] becomes spriteLock1 and [92, 62] becomes spriteLock4, so a
 * changed order moves a lock that is found by its name.
 */
const LOCKS = [
  [-92, -72],
  [92, -72],
  [-92, 62],
  [92, 62],
];
const picture = (name: string) => `res/ui/pnl_class_role_get/${name}.png`;

/**
 * The two large buttons have the same place and size, so only one of them can be seen at a time.
 */
export default classmateDialog(14, '解开锁链', [
  image(picture('chained'), { ...middle, y: -2 }),
  ...LOCKS.map(([x, y], index) => image(picture('lock'), { name: `spriteLock${index + 1}`, ...middle, x, y })),
  label('集齐4把钥匙，打开所有的锁，就能召唤柯岑！', 'body', 400, {
    x: -200,
    y: 164,
    height: 62,
    fontSize: 22,
    wordWrap: true,
  }),
  button('召唤柯岑', { name: 'buttonContract', size: 'large', width: 260, y: BUTTONS_Y + 6 }),
  button('再来一次', { name: 'buttonSure', size: 'large', width: 260, y: BUTTONS_Y + 6 }),
]);
