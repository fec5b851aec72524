/** The normal stages, pinned to the board. */
import { box, button, group, hidden, progress } from '../../kit';
import { selectPage } from './selectPage';

export default selectPage({ title: '小屋探险', width: 480, room: 66 }, [
  group({ centerX: 0, top: 98 }, [
    box({ name: 'boxReward', width: 360, height: 64, x: -180 }, [
      progress(230, 'gold', { name: 'barMaskReward', countName: 'labelRewardProgress', y: 16 }),
      button('称号', { name: 'buttonReward', tone: 'gold', size: 'small', x: 304, y: 32, width: 104 }),
    ]),
  ]),
  // The titles have a button on the screen before this one. No way leads to their ranking yet.
  group({ right: 0, top: 160 }, [
    hidden(button('称号', { name: 'buttonTitle', size: 'small', x: -64 })),
    hidden(button('排名', { name: 'buttonRank', size: 'small', x: -64, y: 70 })),
  ]),
]);
