import { _G } from '../../core/_G';

/** The distances of the game's cameras are meant for a screen of this height. */
const HEIGHT = 1280;

/** Moves a camera away on taller screens, so that a figure always has the same size in pixels. */
export const distanceFor = (distance: number) => (_G.canvasHeight / HEIGHT) * distance;
