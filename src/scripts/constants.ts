/** Codes of the tutorial, the stories and the timelines. */
import type { ValueOf } from '../tables/types';

/** What a guide's mask covers. */
export const MaskStyle = { All: 'all', ExceptCenter: 'center', None: 'none' } as const;
export type MaskStyle = ValueOf<typeof MaskStyle>;

/** The width and height of a usual hole in that mask. */
export const HOLE_SIZE = 128;

/** After this many seconds without the expected action, a hint appears. */
export const OPT_IDLE_DELAY_TIME = 2;

/** What a control clip of a timeline controls: a node of its scene, or something that it loads. */
export const ControlType = { ChildNode: 0, Resource: 1 } as const;
