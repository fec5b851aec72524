/** Code slides the bar in from x -300. */
import { box, digits, group, hidden, icon, image, kit, label, panel } from '../../kit';

/**
 * The icon ends at x 66, exactly where the count starts, so moving one means moving the other.
 * `spriteTimes` starts hidden and hangs past the box: its flag runs from 186 to 252, while the box
 * is 190 wide.
 */
export default box({ width: 190, height: 64 }, [
  panel('pill', { x: 24, y: 9, width: 160, height: 46 }),
  image(icon('coin'), { name: 'spriteCoinIcon', x: 6, y: 2, width: 60, height: 60 }),
  label('0', 'count', 110, { name: 'labelCointsCount', x: 66, y: 15, height: 34, fontSize: 26 }),
  hidden(
    group({ name: 'spriteTimes', x: 186, y: 2 }, [
      image(kit('flag_pink'), { width: 66, height: 38 }),
      digits('2', 'over', 60, { name: 'labelTimes', x: 3, y: -4, fontSize: 36 }),
    ]),
  ),
]);
