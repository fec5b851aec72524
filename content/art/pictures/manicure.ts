/** The hand and all that is put on it. */
import { pictures } from '../../manicure/parts';

export default pictures;
