/** Ornaments for garments that the player makes. Each can be worn on the belt or on the chest of any of them. */
import { type Axes, axesOf, v } from '../shape/vectors';
import { necklace } from './neck';
import { onChest } from './pieces';

/** An ornament looks ahead and a little up, in the direction `out`. */
export const ahead: Axes = axesOf(v(0, 0.12, 1));
export const out = ahead[2];
/** Places in front of the cloth and its trimmings. */
export const onBelt = (x = 0, up = 0, off = 0) => onChest(x, 0.948 + up, 0.026 + off);
export const onBosom = (x = 0, up = 0, off = 0) => onChest(x, 1.045 + up, 0.017 + off);

/** An ornament moves with the trunk, like a necklace. */
export const ornament = necklace;
