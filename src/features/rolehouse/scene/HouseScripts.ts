import type { Sprite } from '../../../platform';
import type { HouseNodeEvent } from '../constants';
import type { HousePartBase } from './HousePartBase';

export type NodeEvent = keyof typeof HouseNodeEvent;

/** Decides how the parts of a house react. Parts call this when something happens to them. */
export interface HouseScripts {
  /** Whether the part does anything when it is pressed or released. */
  hearsTouch(part: HousePartBase): boolean;
  /** Runs what the part does for this event. `cause` is the container that has changed, or the new parent. */
  run(event: NodeEvent, part: HousePartBase, cause?: Sprite): void;
  /**
   * Lets a dropped part and one at its place react to each other. If this returns true, the drop is over, and no other
   * part is asked.
   */
  meet(dropped: HousePartBase, other: HousePartBase): boolean;
}
