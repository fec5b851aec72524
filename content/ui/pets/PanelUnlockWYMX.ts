/** The page of the bear. It sleeps in the ice until four balls of magic have woken it. */
import { atEdge, button, feature, group, image, middle, otherGamesPlace, progress } from '../../kit';
import { BUTTONS, petHome } from './home';

/** The balls fly to the bear in the middle of this group. */
const BALLS = [
  [-196, -190],
  [196, -190],
  [-212, 40],
  [212, 40],
];

export default petHome({
  title: '雾崖绵熊',
  picture: 'cave',
  tipsName: 'textTips',
  tips: '绵熊睡着了，用四份魔法唤醒它吧！',
  corner: feature('theater', '回忆', { name: 'buttonCinema', x: -54, y: 66 }),
  more: [
    group(
      { centerX: 0, centerY: -10 },
      BALLS.map(([x, y], index) =>
        image('res/ui/pnl_pet/ball.png', { name: `spriteBall${index + 1}`, ...middle, x, y }),
      ),
    ),
    atEdge('nodeCondition', { centerX: 0, bottom: BUTTONS }, [
      progress(230, 'sky', {
        name: 'barMaskProgress',
        countName: 'labelUnlockProgress',
        x: -262,
        y: -21,
        height: 42,
      }),
      button('收集魔法', { name: 'buttonGo', size: 'large', width: 260, x: 134 }),
    ]),
    // Below the balls.
    otherGamesPlace({ left: 0, centerY: 92 }),
  ],
});
