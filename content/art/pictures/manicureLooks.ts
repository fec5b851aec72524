/** The nails of the doll. */
import { looks } from '../../manicure/visitors';

export default looks.map(({ texture }) => texture);
