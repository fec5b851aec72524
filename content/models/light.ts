/** How the light on all models is turned, in degrees: in the game, and in the studio that photographs for it. */
export const LIGHT = [-5, -11, 0];
