/** Where the pieces of a staff are won. A player who has the staff calls it here. */
import { whereToGet } from './whereToGet';

export default whereToGet;
