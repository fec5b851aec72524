/** The shape of an invited friend. */
import { Rectangle } from '../../../platform';

/** The size of her part, and the scale of her figure in it. */
export const FRIEND = { width: 100, height: 130, figureScale: 0.5 } as const;

/** Where a finger touches her in it: her head, her body and her feet. */
export const FRIEND_SHAPE: readonly Rectangle[] = [
  new Rectangle(16, 0, 68, 72),
  new Rectangle(26, 72, 48, 36),
  new Rectangle(38, 108, 24, 22),
];
/** The same while she lies, with her head on the left. */
export const LYING_FRIEND_SHAPE: readonly Rectangle[] = [new Rectangle(-20, 60, 68, 72), new Rectangle(48, 94, 60, 38)];
