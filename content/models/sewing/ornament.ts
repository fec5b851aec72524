/** Ornaments for garments that the player makes. Each can be worn on the belt or on the chest of any of them. */
import { type Axes, axesOf, v } from '../shape/vectors';
import { necklace } from './neck';
import { onChest } from './pieces';

export const ahead: Axes = axesOf(v(0, 0.12, 1));
/** Places in front of the cloth and its trimmings. */
export const onBelt = (x = 0, up = 0, out = 0) => onChest(x, 0.948 + up, 0.026 + out);
export const onBosom = (x = 0, up = 0, out = 0) => onChest(x, 1.045 + up, 0.017 + out);

/** An ornament moves with the trunk, like a necklace. */
export const ornament = necklace;
