import { _G } from '../../core/_G';
import { DESIGN } from '../../core/DESIGN';
import { DEGREE } from '../../platform';

/**
 * Widens a camera's field of view, in degrees, so that what it sees has the same size in pixels as on a screen of this
 * height: by default the same on every screen.
 */
export const fieldOfViewFor = (degrees: number, height: number = DESIGN.height) =>
  (2 / DEGREE) * Math.atan((Math.tan((degrees / 2) * DEGREE) * _G.canvasHeight) / height);
