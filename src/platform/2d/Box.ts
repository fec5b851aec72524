import { Sprite } from './Sprite';

/** A node with an anchor that can be attached to its parent's edges. */
export class Box extends Sprite {
  #anchorX: number | null = null;
  #anchorY: number | null = null;
  #left: number | null = null;
  #right: number | null = null;
  #top: number | null = null;
  #bottom: number | null = null;
  #centerX: number | null = null;
  #centerY: number | null = null;

  /** The pivot as a share of the size, 0 to 1; it follows the size. */
  get anchorX(): number {
    return this.#anchorX ?? 0;
  }
  set anchorX(part: number) {
    this.#anchorX = part;
    this.#place();
  }
  get anchorY(): number {
    return this.#anchorY ?? 0;
  }
  set anchorY(part: number) {
    this.#anchorY = part;
    this.#place();
  }
  /**
   * The distance to an edge of the parent. Two opposite distances also set the size. Null detaches the node from the
   * edge.
   */
  get left(): number | null {
    return this.#left;
  }
  set left(distance: number | null) {
    this.#left = distance;
    this.#place();
  }
  get right(): number | null {
    return this.#right;
  }
  set right(distance: number | null) {
    this.#right = distance;
    this.#place();
  }
  get top(): number | null {
    return this.#top;
  }
  set top(distance: number | null) {
    this.#top = distance;
    this.#place();
  }
  get bottom(): number | null {
    return this.#bottom;
  }
  set bottom(distance: number | null) {
    this.#bottom = distance;
    this.#place();
  }
  /** The distance from the parent's centre to this node's centre. Null detaches the node from the centre. */
  get centerX(): number | null {
    return this.#centerX;
  }
  set centerX(distance: number | null) {
    this.#centerX = distance;
    this.#place();
  }
  get centerY(): number | null {
    return this.#centerY;
  }
  set centerY(distance: number | null) {
    this.#centerY = distance;
    this.#place();
  }

  protected override fitBox(width: number, height: number) {
    super.fitBox(width, height);
    this.#place();
  }
  override parentResized() {
    this.#place();
  }
  /** Updates pivot, size and position to match anchor and edges. */
  #place() {
    const { parent, left, right, top, bottom } = this;
    if (parent && left !== null && right !== null) this.width = (parent.width - left - right) / (this.scaleX || 1);
    if (parent && top !== null && bottom !== null) this.height = (parent.height - top - bottom) / (this.scaleY || 1);
    if (this.#anchorX !== null) this.pivotX = this.#anchorX * this.width;
    if (this.#anchorY !== null) this.pivotY = this.#anchorY * this.height;
    if (!parent) return;
    const x = alongEdges(parent.width, this.displayWidth, left, right, this.#centerX);
    const y = alongEdges(parent.height, this.displayHeight, top, bottom, this.#centerY);
    if (x !== null) this.x = x + this.pivotX * this.scaleX;
    if (y !== null) this.y = y + this.pivotY * this.scaleY;
  }
}

/** Where a box of `size` starts in a parent of `space`; null if nothing attaches it. */
function alongEdges(space: number, size: number, start: number | null, end: number | null, middle: number | null) {
  if (middle !== null) return (space - size) / 2 + middle;
  if (start !== null) return start;
  return end === null ? null : space - size - end;
}
