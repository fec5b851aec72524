/** The drawer stops at x 0 of its place at the left edge. */
import { atEdge, list, mask, panel, ribbon, root, roundButton } from '../../kit';
import { GAME_CELL, gameItem } from './gameItem';
import { postcard } from './offer';

const WIDTH = 476;
const HEIGHT = 860;
const COLUMNS = 2;
const LIST_WIDTH = COLUMNS * GAME_CELL.width;
const LIST = {
  x: (WIDTH - LIST_WIDTH) / 2,
  y: 300,
  cell: GAME_CELL,
  columns: COLUMNS,
};

export default root([
  mask(),
  atEdge('leftNode', { left: 14, centerY: 14 }, [
    panel('dialog_lilac', { centerY: 0, width: WIDTH, height: HEIGHT }, [
      postcard('more', { centerX: 0, y: 50 }),
      list('scroll', HEIGHT - LIST.y - 24, LIST),
      ribbon('更多游戏', { tone: 'lilac', top: -26 }),
      roundButton('close', { name: 'buttonClose', x: WIDTH - 10, y: 12 }),
    ]),
  ]),
  gameItem('去 玩'),
]);
