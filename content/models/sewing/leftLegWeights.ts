import { bodyWeights } from '../doll/weights';
import { type Vector3, v } from '../shape/vectors';

/** Near the middle, both legs move the cloth: this wide, in metres. */
const MIDDLE = 0.012;

/**
 * The weights for something so thick around the left leg that it reaches the middle. No part of it may follow the other
 * leg.
 */
export const leftLegWeights = ({ x, y, z }: Vector3) => bodyWeights(v(Math.max(x, MIDDLE), y, z));
