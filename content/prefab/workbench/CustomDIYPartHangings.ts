/*
 * Builds the shared material card with no ad words and no further marks.
 */
import { choice } from './choice';

export default choice();
