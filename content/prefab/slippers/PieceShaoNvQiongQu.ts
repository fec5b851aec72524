/** The board of 少女琼蕖. */
import { pieceBoard } from './pieceBoard';

export default pieceBoard(6, 'qiongqu');
