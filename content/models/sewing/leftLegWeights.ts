import { bodyWeights } from '../doll/weights';
import { type Vector3, v } from '../shape/vectors';

/** Where both legs have a share in what touches the middle, in metres. */
const MIDDLE = 0.012;

/** The weights for what is so thick round her left leg that it reaches the middle. None of it may follow the other leg. */
export const leftLegWeights = ({ x, y, z }: Vector3) => bodyWeights(v(Math.max(x, MIDDLE), y, z));
