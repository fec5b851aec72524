/** How a film fills screens of several shapes. A shape is the width as a share of the height. */

/** The cameras of a film stand where this screen sees everybody. */
export const NARROWEST = 0.46;
/** On this screen a group fits into a smaller picture, so its camera comes as near as `near` says. */
export const WIDEST = 0.75;

/** How far a camera has come on a screen of this shape: 0 on the narrowest, 1 on the widest. */
export function nearness(shape: number): number {
  const share = (1 / NARROWEST - 1 / shape) / (1 / NARROWEST - 1 / WIDEST);
  return Math.min(Math.max(share, 0), 1);
}
