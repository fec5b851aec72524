import { TURN } from './numbers';

/** A ring of `count` things: makes one for each angle. */
export const ringOf = <Thing>(count: number, make: (angle: number, index: number) => Thing): Thing[] =>
  Array.from({ length: count }, (_, i) => make((i / count) * TURN, i));
