/** The festival cards. The player may get one of them for her lanterns. */
import { backButton, backdrop, cardHeight, group, image, list, panel, progress, ribbon, root } from '../../kit';

/**
 * A card 224 wide gets 44 to spare across and 130 in height, as room for what goes with it.
 */
const CELL = { width: 268, height: cardHeight(224) + 130 };

/**
 * The pill takes 64 from y 116, so it ends at 180 and the list starts 16 below it. The two columns
 * need 2 x 268 = 536 of the width. Inside the pill the bar starts at 92, just past the lantern,
 * which ends at 84.
 */
export default root([
  backdrop('res/ui/card_way/place_lanterns.jpg'),
  ribbon('选择想要领取的SGR', { tone: 'lilac', centerX: 26, top: 24, width: 420 }),
  group({ centerX: 0, top: 116 }, [
    panel('pill', { name: 'nodeReward', width: 380, height: 64, x: -190 }, [
      image('res/icon/festival_drop_item.png', { x: 8, y: -6, width: 76, height: 76 }),
      progress(250, 'gold', {
        name: 'barMaskProgress',
        countName: 'labelProgress',
        x: 92,
        y: 14,
        height: 36,
      }),
    ]),
  ]),
  list('listCard', 800, { cell: CELL, columns: 2, centerX: 0, top: 196, isSpread: true }),
  backButton({ y: 58, slider: 'nodeLeftTop' }),
]);
