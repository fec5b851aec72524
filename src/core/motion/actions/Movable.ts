import type { XY } from '../../../platform';

/** A 2D node, or any object that offers the same to move something else. */
export interface Movable extends Readonly<XY> {
  pos(x: number, y: number): void;
}
