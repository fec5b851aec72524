import { DanceCard } from '../lists/DanceCard';

/** A dance in the list of dance-with-me. Its view file has the name of this class. */
export class DanceWithMePreDestinationItem extends DanceCard {}
