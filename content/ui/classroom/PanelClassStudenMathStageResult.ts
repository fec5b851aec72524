/*
 * Exports the screen that markedSums builds when it is given false.
 */
import { markedSums } from '../../classroom/homework/views';

export default markedSums(false);
