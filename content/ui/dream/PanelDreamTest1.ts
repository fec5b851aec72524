/** The dream of the feelings, which brings the rabbit. */
import { dreams } from '../../dreams/dreams';
import { dreamTest } from './dreamTest';

export default dreamTest(dreams[1]);
