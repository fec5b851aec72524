/** The case of the phone grows with the screen; its buttons stay at its bottom edge. */
import {
  adFlag,
  atEdge,
  backdrop,
  box,
  button,
  group,
  hidden,
  holding,
  icon,
  image,
  kit,
  label,
  list,
  middleRow,
  panel,
  pressable,
  redDot,
  ribbon,
  root,
  roundButton,
} from '../../kit';

/**
 * The list's cells depend on this width: 26 at the left + 488 for a cell leaves 26 at the right.
 */
const width = 540;
/**
 * Both the case and the box that holds it take this height, and the list takes 180 less. The list
 * is thus 550 high, room for four cells of 137, and ends at 62 + 550 = 612, which leaves 118 for
 * the buttons.
 */
const height = 730;

/**
 * costNode and advNode share one corner of the button: 208 + 84 and 182 + 110 both end at x 292.
 * They would cover each other, so advNode starts hidden, and code that shows one has to hide the
 * other.
 */
const accept = holding(
  button('去帮忙', { name: 'buttonYes', size: 'large', width: 270, cost: 'phone', costName: 'spritePhone' }),
  [
    box({ name: 'costNode', width: 84, height: 42, x: 208, y: -16 }, [
      panel('pill', { width: 84, height: 40 }),
      image(icon('ticket'), { x: 4, y: 2, width: 36, height: 36 }),
      label('-1', 'count', 36, { x: 42, y: 5, height: 30 }),
    ]),
    hidden(
      box({ name: 'advNode', width: 110, height: 42, x: 182, y: -16 }, [
        panel('pill', { width: 110, height: 40 }),
        adFlag(30, { name: 'spriteAdFlag', x: 6, y: 5 }),
        image(icon('ticket'), { x: 38, y: 3, width: 34, height: 34 }),
        label('+5', 'count', 36, { x: 70, y: 5, height: 30 }),
      ]),
    ),
    redDot(14, 8),
  ],
);

/**
 * The buttons and their gap take 170 + 20 + 270 = 460 of the 540, so 40 stay free on each side.
 * The price marks on the right button reach 22 past its edge and still fit.
 */
const phone = panel('phone', { name: 'imageLevelBg', width, height }, [
  ribbon('客人的消息', { top: -20 }),
  list('dialogScroll', height - 180, { cell: { width: 488, height: 137 }, x: 26, y: 62 }),
  middleRow({ gap: 20, centerX: 0, bottom: 28 }, [
    button('再看看', { name: 'buttonNo', tone: 'lilac', size: 'large', width: 170 }),
    accept,
  ]),
]);

/**
 * A pressable piece is placed by its middle, so x 165 and y 46 are half of 330 and 92. That makes
 * it fill nodeCandyBox, which has the same size; change the three together.
 */
const candyBox = pressable(
  panel('card_gold', { name: 'buttonCandyBox', width: 330, height: 92, x: 165, y: 46 }, [
    image('res/icon/candy_box_chip.png', { x: 14, y: 10, width: 70, height: 70 }),
    label('糖果盒委托', 'name', 160, { x: 92, y: 24, height: 42 }),
    image(kit('flag_hot'), { name: 'nodeRoleHouseHot', x: 268, y: -8 }),
  ]),
  1.04,
);

export default root([
  backdrop('res/ui/scene/phoneDesk.jpg', { name: 'bg' }),
  box({ width, height, centerX: 0, top: 100 }, [phone]),
  atEdge('topLeftNode', { left: 0, top: 0 }, [
    roundButton('back', { name: 'buttonClose', x: 48, y: 48 }),
    panel('pill', { x: 100, y: 24, width: 124, height: 48 }, [
      image(icon('ticket'), { x: -2, y: -2, width: 52, height: 52 }),
      label('10', 'count', 66, { name: 'weiTuoCount', x: 50, y: 8, height: 32 }),
    ]),
  ]),
  group({ name: 'spriteBannerBtn', right: 110, top: 48 }),
  box({ name: 'nodeCandyBox', width: 330, height: 92, centerX: 0, bottom: 40 }, [candyBox]),
]);
