import type { SurfaceName } from './surfaces';

/** Translucent things have no dark line around them, because it would show through. A canvas has its own. */
const WITHOUT: readonly SurfaceName[] = ['sheer', 'lace', 'frill', 'glass', 'canvas'];
/** Whether the usual dark line runs around things of this surface. */
export const hasLine = (surface: SurfaceName) => !WITHOUT.includes(surface);
