/** Sizes in design pixels (the canvas is 576 x 1024, at most 576 x 1252 or 768 x 1024). */
export const screen = { width: 576, height: 1024, maxWidth: 768, maxHeight: 1252 } as const;

/**
 * The tallest phones show this much above a panel, and as much below it. With `top: -beyond` or `bottom: -beyond` a
 * picture reaches the edge of every screen.
 */
export const beyond = 50;

export const radius = { dialog: 40, card: 22, row: 24, input: 18, plate: 20 } as const;

/** Distances: between parts of one thing, between things, and from a frame to its content. */
export const gap = { near: 8, normal: 16, far: 28, frame: 30 } as const;

/** A child's finger: nothing that can be pressed is smaller than this. */
export const touch = 64;
