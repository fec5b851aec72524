import { DanceCard } from '../lists/DanceCard';

/** A dance in the list of dance-with-me. */
export class DanceWithMePreDestinationItem extends DanceCard {}
