import { DanceCard } from '../lists/DanceCard';

/** A dance of the magic ball, in the list. */
export class DancePreDestinationItem extends DanceCard {}
