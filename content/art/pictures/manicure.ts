/** The hand and everything that can be put on it. */
import { pictures } from '../../manicure/parts';

export default pictures;
