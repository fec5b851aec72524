/** How far the edge of a fan is from its middle, from 0 to 1: with four lobes nobody takes it for a mirror. */
export const fanEdge = (angle: number) => 0.9 + 0.1 * Math.sqrt(Math.abs(Math.cos(angle * 2)));
