/** The festival's way. Above it are the lanterns that the player has collected. */
import { box, button, group, hidden, image, progress } from '../../kit';
import { tickets, wayPanel } from './frame';

/**
 * The two buttons beside the bar have the same place and size. The one that claims the reward
 * starts hidden, and showing it means hiding the one for details. Across the box of 500 are the
 * lantern (0 to 76), the bar (78 to 348) and the button (426 is its middle, so 360 to 492).
 */
export default wayPanel({
  tabs: [
    { name: 'buttonStage', icon: 'way_journey', words: '冒险之路' },
    { name: 'buttonFestivalStage', icon: 'way_lanterns', words: '孔明灯会', isChosen: true },
  ],
  head: 76,
  over: [
    tickets,
    group({ centerX: 0, top: 92 }, [
      box({ name: 'boxFestivalReward', width: 500, height: 72, x: -250 }, [
        image('res/icon/festival_drop_item.png', { y: -4, width: 76, height: 76 }),
        progress(270, 'gold', {
          name: 'barMaskItemCount',
          countName: 'labelItemCountProgress',
          x: 78,
          y: 16,
          height: 36,
        }),
        hidden(button('领 取', { name: 'buttonReceiveFestivalReward', size: 'small', x: 426, y: 34, width: 132 })),
        button('详 情', {
          name: 'buttonFestivalRewardDetail',
          tone: 'lilac',
          size: 'small',
          x: 426,
          y: 34,
          width: 132,
        }),
      ]),
    ]),
  ],
});
