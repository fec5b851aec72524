/** The board of 契约婉筠. */
import { pieceBoard } from './pieceBoard';

export default pieceBoard(4, 'wanjun');
