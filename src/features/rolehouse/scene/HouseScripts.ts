import type { Sprite } from '../../../platform';
import type { HouseNodeEvent } from '../constants';
import type { HousePartBase } from './HousePartBase';

export type NodeEvent = keyof typeof HouseNodeEvent;

/** What decides how the parts of a house answer. Parts call it at the moments of their lives. */
export interface HouseScripts {
  /** Whether the part does anything when it is pressed or released. */
  hearsTouch(part: HousePartBase): boolean;
  /** Runs what the part does at this moment. `cause` is the container that has changed, or the new parent. */
  run(event: NodeEvent, part: HousePartBase, cause?: Sprite): void;
  /**
   * Lets a part that was dropped and one that lies there answer each other. With true the drop is settled, and no other
   * part is asked.
   */
  meet(dropped: HousePartBase, other: HousePartBase): boolean;
}
