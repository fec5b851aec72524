/** Where a character's chips are won. When the player has the last one, the button calls the character. */
import { whereToGet } from './whereToGet';

export default whereToGet;
