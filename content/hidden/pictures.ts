/** The pictures by name, in the order in which they are played. */
import bakery from './pictures/bakery';
import ball from './pictures/ball';
import beach from './pictures/beach';
import bedroom from './pictures/bedroom';
import fair from './pictures/fair';
import garden from './pictures/garden';
import school from './pictures/school';
import snow from './pictures/snow';

export const pictures = { bedroom, bakery, garden, beach, school, fair, snow, ball };
export type PictureName = keyof typeof pictures;
