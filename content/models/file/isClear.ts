import type { SurfaceName } from './surfaces';

/** What is seen through has no dark line round it, which would show behind it. */
export const isClear = (name: SurfaceName) => name === 'sheer' || name === 'lace' || name === 'glass';
