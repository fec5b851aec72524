/** Where a pet's chips are won. With the last one the button calls it. */
import { whereToGet } from '../collect/whereToGet';

export default whereToGet();
