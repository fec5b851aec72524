/** The points for a puzzle piece at this distance from its place. */
export const pointsFor = (distance: number) => (distance <= 100 ? Math.ceil(100 * (1 - distance / 100)) : 0);
