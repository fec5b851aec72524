/** Code writes the offer at the place of the label. */
import { button, group, icon, image, kit, middle, paper, ribbon } from '../../kit';

/**
 * Kept as names because the middle and the foot of the paper are worked out from them.
 */
const width = 500;
const height = 480;

/**
 * The offsets -116 and 100 differ because the buttons do: 170 and 226 wide, they keep a gap of 18.
 * `descLabel` is an empty group that marks the place for the offer.
 */
export default paper({ width, height }, [
  ribbon('今日幸运玩家', { textName: 'titleLabel', top: -26 }),
  image(kit('shine'), { x: width / 2, y: 152, width: 230, height: 216, ...middle }),
  image(icon('gift'), { x: width / 2, y: 148, width: 150, height: 150, ...middle }),
  group({ name: 'descLabel', x: width / 2, y: 252 }),
  group({ x: width / 2, y: height - 74 }, [
    button('放 弃', { name: 'buttonCancel', tone: 'lilac', width: 170, x: -116 }),
    button('0/4解锁', { name: 'buttonYes', textName: 'yesLabel', width: 226, x: 100, sign: 'video' }),
  ]),
]);
