import type { XY } from '../../platform';

/** The cells of a mask, column by column. Cells with 0 do not count. */
export type PaintArea = readonly (readonly number[])[];

/** Counts, cell by cell, how much of a mask the brush has covered, in each half. */
export class FillRecoreder {
  private readonly scaleX: number;
  private readonly scaleY: number;
  private readonly dataWidth: number;
  private readonly dataHeight: number;
  private readonly totalCount: number;
  private readonly visited: boolean[][];
  private leftFillCount = 0;
  private rightFillCount = 0;

  /** The size is in mask pixels. Without an area there are `ratio` cells per pixel, and all of them count. */
  constructor(
    readonly width: number,
    readonly height: number,
    private readonly area: PaintArea | null,
    ratio = 1,
  ) {
    this.dataWidth = area ? area.length : Math.floor(width * ratio);
    this.dataHeight = area ? (area[0]?.length ?? 0) : Math.floor(height * ratio);
    this.scaleX = area ? this.dataWidth / width : ratio;
    this.scaleY = area ? this.dataHeight / height : ratio;
    this.totalCount = area ? area.flat().filter(Boolean).length : this.dataWidth * this.dataHeight;
    this.visited = Array.from({ length: this.dataWidth }, () => []);
  }

  /** Marks a box around a pixel as painted. The box is given by half its width and height. */
  fill(x: number, y: number, halfWidth: number, halfHeight: number) {
    const [left, right] = cellsBetween(x, halfWidth, this.scaleX, this.dataWidth);
    const [top, bottom] = cellsBetween(y, halfHeight, this.scaleY, this.dataHeight);
    for (let column = left; column < right; column++) {
      for (let row = top; row < bottom; row++) this.visit(column, row);
    }
  }
  /**
   * Like `fill`, around a point of the picture from 0 to 1. The halves are still in pixels.
   * @public For fills around a point of the picture.
   */
  fillUV({ x, y }: XY, halfWidth: number, halfHeight: number) {
    this.fill(x * this.width, y * this.height, halfWidth, halfHeight);
  }
  private visit(column: number, row: number) {
    const cells = this.visited[column]!;
    if (cells[row]) return;
    cells[row] = true;
    if (this.area && !this.area[column]?.[row]) return;
    // The middle column belongs to the left.
    if (column < this.dataWidth / 2) this.leftFillCount += 1;
    else this.rightFillCount += 1;
  }
  /** Whether the brush has been at this pixel. @public For steps that ask where the brush has been. */
  check(x: number, y: number): boolean {
    return this.visited[Math.round(x * this.scaleX)]?.[Math.round(y * this.scaleY)] ?? false;
  }

  get percent(): number {
    return this.shareOf(this.leftFillCount + this.rightFillCount);
  }
  // The share of each half is measured against half of the whole, not against its own cells.
  get leftPercent(): number {
    return this.shareOf(this.leftFillCount * 2);
  }
  get rightPercet(): number {
    return this.shareOf(this.rightFillCount * 2);
  }
  private shareOf(count: number) {
    return this.totalCount && count / this.totalCount;
  }
}

function cellsBetween(middle: number, half: number, scale: number, end: number): [first: number, end: number] {
  const cell = Math.round(middle * scale);
  const reach = Math.ceil(half * scale);
  return [Math.max(cell - reach, 0), Math.min(cell + reach, end)];
}
