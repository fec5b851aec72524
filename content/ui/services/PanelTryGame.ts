import { dialog, label, list } from '../../kit';
import { GAME_CELL, gameItem } from './gameItem';

/** Half of the next row is visible, to show that the list continues. */
const ROWS = 2.5;

export default dialog({
  title: '试玩有礼',
  close: 'btnClose',
  body: [
    label('试玩新游戏，就能得到钻石！', 'body', 420, { height: 34 }),
    list('scroll', ROWS * GAME_CELL.height, {
      cell: GAME_CELL,
      columns: 2,
    }),
  ],
  over: [gameItem('试 玩', { hasReward: true })],
});
