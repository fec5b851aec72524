/** The flight from the chaser. */
import { runView } from './run';

export default runView({});
