import type { XY } from '../../platform';
import { Mathf } from '../tools/Mathf';
import type { AStarGrid } from './AStarGrid';
import type { AStarNode } from './AStarNode';

const STRAIGHT = 1;
const DIAGONAL = Math.SQRT2;

/**
 * Finds a shortest path through a grid. If two paths have the same cost, the result depends on the order in which it
 * visits neighbours and sorts the open cells.
 * @public No game needs paths yet. It is for developers who try them out.
 */
export class AStar {
  private open: AStarNode[] = [];
  private closed: AStarNode[] = [];
  private found: readonly AStarNode[] = [];

  constructor(
    private grid: AStarGrid | null,
    private readonly allowsDiagonal = false,
  ) {}

  setGrid(grid: AStarGrid) {
    this.grid = grid;
  }
  getGrid() {
    return this.grid;
  }

  /** The last path found, from start to end. */
  get path() {
    return this.found;
  }
  /** Every cell that the last search has reached. */
  get visited(): readonly AStarNode[] {
    return [...this.closed, ...this.open];
  }

  searchPath(start: XY, end: XY) {
    return !!this.grid?.setStartNode(start.x, start.y) && this.grid.setEndNode(end.x, end.y) && this.search();
  }

  /** Finds one path through all points in the given order, or null. */
  searchPathWithViaPoints(start: XY, end: XY, ...via: XY[]): AStarNode[] | null {
    if (!this.grid) return null;
    const way: AStarNode[] = [];
    let from = start;
    for (const to of [...via, end]) {
      if (!this.searchPath(from, to)) return null;
      way.pop();
      way.push(...this.found);
      from = to;
    }
    return way;
  }

  /** Searches from the grid's start to its end, and returns whether there is a path. */
  search() {
    const start = this.grid?.startNode;
    const end = this.grid?.endNode;
    if (!start || !end) return false;
    this.open = [];
    this.closed = [];
    start.g = 0;
    start.f = start.h = this.diagonal(start);
    start.parent = null;

    let current = start;
    while (current !== end) {
      for (const neighbour of this.neighbours(current)) this.reach(neighbour, current);
      this.closed.push(current);
      if (this.open.length === 0) return false;
      this.sortOpen();
      current = this.open.shift()!;
    }
    this.found = this.wayTo(end);
    return true;
  }

  /** The walkable neighbours of a cell, row by row and from left to right. */
  private neighbours({ x, y, walkable }: AStarNode): AStarNode[] {
    const grid = this.grid!;
    // Only the start can be blocked. Then a path can begin there only if diagonal steps are allowed.
    if (!walkable && !this.allowsDiagonal) return [];
    const list: AStarNode[] = [];
    for (let row = Math.max(0, y - 1); row <= Math.min(grid.height - 1, y + 1); row++) {
      for (let column = Math.max(0, x - 1); column <= Math.min(grid.width - 1, x + 1); column++) {
        const steps = Math.abs(column - x) + Math.abs(row - y);
        if (steps === 0 || (steps === 2 && !this.allowsDiagonal)) continue;
        if (grid.isWalkable(column, row)) list.push(grid.getNode(column, row));
      }
    }
    return list;
  }

  private reach(node: AStarNode, from: AStarNode) {
    const step = node.x === from.x || node.y === from.y ? STRAIGHT : DIAGONAL;
    const g = from.g + step * node.costMultiplier;
    const h = this.diagonal(node);
    const isKnown = this.open.includes(node) || this.closed.includes(node);
    if (isKnown && node.f <= g + h) return;
    Object.assign(node, { g, h, f: g + h, parent: from });
    if (!isKnown) this.open.push(node);
  }

  /** Sorts the open cells by swapping, not with `sort`: the order of equal cells decides between equal paths. */
  private sortOpen() {
    const { open } = this;
    for (let i = 0; i < open.length; i++) {
      for (let j = i + 1; j < open.length; j++) {
        if (open[i]!.f > open[j]!.f) Mathf.swap(open, i, j);
      }
    }
  }

  private wayTo(end: AStarNode): AStarNode[] {
    const way: AStarNode[] = [];
    for (let node: AStarNode | null = end; node; node = node.parent) way.unshift(node);
    return way;
  }

  // The next three functions estimate the distance to the end. The search uses `diagonal`.

  diagonal(node: AStarNode) {
    const { dx, dy } = this.distances(node);
    const shorter = Math.min(dx, dy);
    return DIAGONAL * shorter + STRAIGHT * (dx + dy - 2 * shorter);
  }
  manhattan(node: AStarNode) {
    const { dx, dy } = this.distances(node);
    return STRAIGHT * (dx + dy);
  }
  euclidian(node: AStarNode) {
    const { dx, dy } = this.distances(node);
    return STRAIGHT * Math.hypot(dx, dy);
  }
  private distances({ x, y }: AStarNode) {
    const end = this.grid!.endNode!;
    return { dx: Math.abs(x - end.x), dy: Math.abs(y - end.y) };
  }
}
