import type { SurfaceName } from './surfaces';

/** Translucent things have no dark line around them, because it would show through. */
export const isClear = (name: SurfaceName) =>
  name === 'sheer' || name === 'lace' || name === 'frill' || name === 'glass';
