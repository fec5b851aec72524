import { _G } from '../../core/_G';

const DEGREE = Math.PI / 180;
const DESIGN_HEIGHT = 1024;

/** Widens a camera's field of view, in degrees, so that what it sees has the same size in pixels on every screen. */
export const fieldOfViewFor = (degrees: number) =>
  (2 / DEGREE) * Math.atan((Math.tan((degrees / 2) * DEGREE) * _G.canvasHeight) / DESIGN_HEIGHT);
