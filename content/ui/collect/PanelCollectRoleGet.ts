/** Where a character's chips are won. With the last one the button calls her. */
import { whereToGet } from './whereToGet';

export default whereToGet();
