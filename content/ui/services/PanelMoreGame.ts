/** The drawer rests at x 0 of its place at the left edge. */
import { group, list, mask, panel, ribbon, root, roundButton } from '../../kit';
import { GAME_CELL, gameItem } from './gameItem';

const WIDTH = 330;
const HEIGHT = 860;
const LIST = { x: (WIDTH - GAME_CELL.width) / 2, y: 58, cell: [GAME_CELL.width, GAME_CELL.height] } as const;

export default root([
  mask(),
  group({ left: 14, centerY: 14 }, [
    group({ name: 'leftNode' }, [
      panel('dialog_lilac', { y: -HEIGHT / 2, width: WIDTH, height: HEIGHT }, [
        list('scroll', GAME_CELL.width, HEIGHT - LIST.y - 24, LIST),
        ribbon('更多游戏', { tone: 'lilac', centerX: 0, top: -26 }),
        roundButton('close', { name: 'buttonClose', x: WIDTH + 44, y: 8 }),
      ]),
    ]),
  ]),
  gameItem('去 玩'),
]);
