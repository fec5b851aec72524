import { _G } from '../../core/_G';
import { DESIGN } from '../../core/DESIGN';

const DEGREE = Math.PI / 180;

/** Widens a camera's field of view, in degrees, so that what it sees has the same size in pixels on every screen. */
export const fieldOfViewFor = (degrees: number) =>
  (2 / DEGREE) * Math.atan((Math.tan((degrees / 2) * DEGREE) * _G.canvasHeight) / DESIGN.height);
