/** The dream of the guardians. */
import { dreams } from '../../dreams/dreams';
import { dreamTest } from './dreamTest';

export default dreamTest(dreams[0]);
