import { Logger } from '../Logger';
import { AStarNode } from './AStarNode';

/** A grid of cells with a start and an end. @public No game needs paths yet. It is for developers who try them out. */
export class AStarGrid {
  private readonly nodes: readonly (readonly AStarNode[])[];
  private start: AStarNode | null = null;
  private end: AStarNode | null = null;

  constructor(
    readonly width: number,
    readonly height: number,
  ) {
    this.nodes = Array.from({ length: height }, (_, y) => Array.from({ length: width }, (_, x) => new AStarNode(x, y)));
  }

  get startNode() {
    return this.start;
  }
  get endNode() {
    return this.end;
  }

  getNode(x: number, y: number): AStarNode {
    return this.nodes[y]![x]!;
  }
  /** Sets the start. Returns false for a place outside the grid. */
  setStartNode(x: number, y: number) {
    const node = this.nodes[y]?.[x];
    if (node) this.start = node;
    else Logger.error('setStartNode error:', x, y);
    return !!node;
  }
  setEndNode(x: number, y: number) {
    const node = this.nodes[y]?.[x];
    if (node) this.end = node;
    else Logger.error('setEndNode error:', x, y);
    return !!node;
  }

  setWalkable(x: number, y: number, walkable: boolean) {
    this.getNode(x, y).walkable = walkable;
  }
  isWalkable(x: number, y: number) {
    return this.getNode(x, y).walkable;
  }
}
