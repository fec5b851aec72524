/**
 * The one foot that all shoes fit. Everything is drawn in the same coordinates: 0, 0 is the middle of the shoe, the
 * toes point to the left, and the ground is at `GROUND`.
 */
import { clipped, down, line, path } from '../art/svg';
import type { Tone } from '../kit/theme/color';

export const GROUND = 152;

/** The near edge of the footbed, from the tip to the heel. */
export const NEAR_EDGE = 'C-206,130 -150,137 -92,137 C-40,137 2,124 38,96 C68,72 102,59 142,55 C166,53 186,45 193,26';
/** The far edge, from the heel back to the tip. */
export const FAR_EDGE = 'C186,8 150,6 118,10 C78,14 40,34 8,52 C-30,72 -76,72 -120,74 C-176,78 -216,92 -213,112';
export const TIP = '-213,112';

/** The line around everything. */
export const outline = (shape: string, { line: color }: Tone) => line(shape, color, 3);

/** Shows the drawings only inside the shape. */
export const within = (shape: string, ...drawings: string[]) => clipped(path(shape), ...drawings);

/** A piece of coloured glass: light shines through it, and its rim is bright. */
export const glass = (shape: string, tone: Tone, ...details: string[]) =>
  path(shape, { fill: down(`${tone.light}/.9`, `${tone.main}/.84`, `${tone.deep}/.92`) }) +
  within(shape, ...details, line(shape, '#fff', 9, { opacity: 0.45 })) +
  outline(shape, tone);
