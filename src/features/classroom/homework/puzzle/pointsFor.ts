/** The points of a piece of the puzzle that lies this far from its place. */
export const pointsFor = (distance: number) => (distance <= 100 ? Math.ceil(100 * (1 - distance / 100)) : 0);
