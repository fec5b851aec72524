/** The board of 水之芮荞. */
import { pieceBoard } from './pieceBoard';

export default pieceBoard(6, 'ruiqiao');
