/** Keeps the flying pieces inside the jigsaw. */
import { BOARD, ROUND } from '../jigsaw';
import type { Picture } from '../picture';
import { box } from '../svg';

export default [
  {
    path: 'res/ui/pnl_ning_heng_quest/mask.png',
    ...BOARD,
    draw: () => box(0, 0, BOARD.width, BOARD.height, ROUND, { fill: '#fff' }),
  },
] satisfies Picture[];
