import type { XY } from '../../../platform';

/** A 2D node, or any object with the same members that moves something else. */
export interface Movable extends Readonly<XY> {
  pos(x: number, y: number): void;
}
