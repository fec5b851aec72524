import { curve } from '../shape/numbers';

/** How far from the skull something lies over every hairstyle, by degrees above the ears. Only buns and tails reach further. */
export const overHair = curve([10, 0.27], [20, 0.255], [34, 0.21], [50, 0.188], [62, 0.172], [70, 0.155], [90, 0.13]);
