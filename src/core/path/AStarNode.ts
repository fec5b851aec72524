/**
 * A cell of a grid. A search stores its costs here: `g` from the start, `h` estimated to the end, `f` the sum of both.
 */
export class AStarNode {
  walkable = true;
  /** Multiplies the cost of steps onto this cell. */
  costMultiplier = 1;
  g = 0;
  h = 0;
  f = 0;
  parent: AStarNode | null = null;

  constructor(
    readonly x: number,
    readonly y: number,
  ) {}
}
