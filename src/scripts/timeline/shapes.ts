/** How a film fills screens of different shapes. A shape is the width as a share of the height. */

/** The cameras of a film are placed so that this screen shows everybody. */
export const NARROWEST = 0.46;
/** On this screen a group fits into a smaller picture, so its camera comes as close as `near` says. */
export const WIDEST = 0.75;
