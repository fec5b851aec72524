/** The place of an actor's feet. The story screen loads it, but its figures are in resource nodes. */
import { group } from '../../kit';

export default group({});
