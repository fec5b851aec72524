/*
 * Exports the screen that markedPuzzle builds when it is given false.
 */
import { markedPuzzle } from '../../classroom/homework/views';

export default markedPuzzle(false);
