/*
 * Exports the screen that markedLines builds when it is given true.
 */
import { markedLines } from '../../classroom/homework/views';

export default markedLines(true);
