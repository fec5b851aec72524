/** A cell of a grid. A search leaves its costs here: `g` from the start, `h` estimated to the end, `f` both. */
export class AStarNode {
  walkable = true;
  /** Makes the steps onto this cell dearer. */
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
