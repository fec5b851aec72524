/** Where a pet's chips are won. When the player has the last one, the button calls the pet. */
import { whereToGet } from '../collect/whereToGet';

export default whereToGet;
