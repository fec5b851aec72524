import { BOARD, type PieceCount } from '../../art/jigsaw';
import { button, group, type ViewNode } from '../../kit';
import { chipBoard } from '../../ui/collect/chipBoard';

const SCALE = 0.9;

/** The board of a character, with a button that leads to her contract. */
export const pieceBoard = (count: PieceCount, name: string): ViewNode =>
  group({}, [
    chipBoard(count, { folder: `res/ui/pnl_shoe_pieces/${name}`, piece: 'piece', scale: SCALE }),
    button('契约', { name: 'buttonContract', width: 180, x: (BOARD.width * SCALE) / 2, y: BOARD.height * SCALE + 50 }),
  ]);
