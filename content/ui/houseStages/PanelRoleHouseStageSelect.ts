/** The plain stages, pinned to the board. */
import { box, button, group, hidden, label, progress } from '../../kit';
import { selectPage } from './selectPage';

export default selectPage({ title: '小屋探险', width: 480 }, [
  hidden(
    box({ name: 'boxReward', width: 300, height: 64, x: 20, y: 90 }, [
      progress(200, 'gold', { name: 'barMaskReward', y: 16, value: 0 }),
      label('0/3', 'button', 200, { name: 'labelRewardProgress', y: 16, height: 30, fontSize: 20 }),
      button('称号', { name: 'buttonReward', tone: 'gold', size: 'small', x: 256, y: 32, width: 92 }),
    ]),
  ),
  group({ right: 0, top: 160 }, [
    hidden(button('称号', { name: 'buttonTitle', size: 'small', x: -64, y: 0 })),
    hidden(button('排名', { name: 'buttonRank', size: 'small', x: -64, y: 70 })),
  ]),
]);
