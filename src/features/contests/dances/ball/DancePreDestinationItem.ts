import { DanceCard } from '../lists/DanceCard';

/** A dance of the magic ball, in the list. Its view file has the name of this class. */
export class DancePreDestinationItem extends DanceCard {}
