/** The pictures by name, in the order in which they are played. */
import bedroom from './pictures/bedroom';

export const pictures = { bedroom };
